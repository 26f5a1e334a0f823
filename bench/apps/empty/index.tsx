import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { useGQLClient } from '@/core/client/useGQLClient';
import { Providers } from '@/shell/Providers';

const Stack = createNativeStackNavigator();

const EmptyScreen = () => <Text>Empty</Text>;

/** The least that an app of our kind is: the same providers, client and navigator around one text. */
function EmptyApp() {
  const client = useGQLClient();
  return (
    <ApolloProvider client={client}>
      <Providers>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="EmptyScreen" component={EmptyScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </ApolloProvider>
  );
}

registerRootComponent(EmptyApp);
