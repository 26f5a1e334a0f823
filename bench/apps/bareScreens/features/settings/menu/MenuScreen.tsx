import { Text } from 'react-native';
import { navigate } from '@/core/navigation/routes';

export function MenuScreen() {
  return (
    <>
      <Text role="button" onPress={() => navigate('Settings')}>
        Settings
      </Text>
      <Text role="button" onPress={() => navigate('PhotosScreen')}>
        My Photos
      </Text>
    </>
  );
}
