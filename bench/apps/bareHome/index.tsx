import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { PAGED_REELS } from '@/api/main/reels';
import { useGQLClient } from '@/core/client/useGQLClient';
import { usePagedList } from '@/core/client/usePagedList';
import { Picture } from '@/device/pictures/Picture';
import { Providers } from '@/shell/Providers';
import { getImageSource } from '@/ui/imageSources';
import { useWidth } from '@/ui/layout/windowSize';
import { List } from '@/ui/lists/List';

const Stack = createNativeStackNavigator();

function Reels() {
  const feed = usePagedList(PAGED_REELS, { feedType: 'PUBLIC', safeSearch: true }, { limit: 40 });
  const width = useWidth() / 2 - 2;
  return (
    <>
      <List
        {...feed}
        testID="reels-grid"
        columns={2}
        gap={2}
        keyOf={({ _id }) => _id}
        renderItem={({ thumbnailUrl, thumbnailBlurhash }) => (
          <Picture
            source={getImageSource(thumbnailUrl)}
            blurhash={thumbnailBlurhash}
            style={{ width, height: 1.5 * width }}
          />
        )}
      />
      {!feed.loading && <Text>Videos For you</Text>}
    </>
  );
}

/** The least that an app with a first screen of reels is: their pictures, fetched and in a list. */
function HomeApp() {
  const client = useGQLClient();
  return (
    <ApolloProvider client={client}>
      <Providers>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Reels" component={Reels} />
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </ApolloProvider>
  );
}

registerRootComponent(HomeApp);
