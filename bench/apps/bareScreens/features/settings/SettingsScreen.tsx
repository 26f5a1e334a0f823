import { Pressable, Text, View } from 'react-native';
import DevicePhoneMobileIcon from 'react-native-heroicons/outline/DevicePhoneMobileIcon';

const PLACES = Array.from({ length: 10 }, (_, place) => place);

/** Ten entries, each a press, a glyph and a text. */
export const SettingsScreen = () => (
  <View>
    {PLACES.map((place) => (
      <Pressable key={place} role="button">
        <DevicePhoneMobileIcon size={30} color="gray" />
        <Text>Entry</Text>
      </Pressable>
    ))}
  </View>
);
