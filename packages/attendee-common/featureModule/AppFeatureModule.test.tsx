import { AppRegistry, Text } from 'react-native';
import { AppFeatureModule } from './AppFeatureModule';

it('registers the root component under the feature name', () => {
  const Root = () => <Text>root</Text>;
  const register = jest.spyOn(AppRegistry, 'registerComponent').mockReturnValue('');
  new AppFeatureModule('Tickets', Root).register();
  expect(register.mock.calls.map(([name, provider]) => [name, provider()])).toEqual([['Tickets', Root]]);
});
