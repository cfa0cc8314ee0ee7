import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { RouteScreen } from '../RouteScreen/RouteScreen';
import { ScreenNames } from '../screenNames';
import { TabBar } from './TabBar';
import { TABS } from './tabs';

const Tab = createBottomTabNavigator();

export function BottomNavigation() {
  const isCommercial = useAppSelector(state => state.auth.memberType === LoginType.Commercial);
  const tabs = TABS.filter(({ name }) => !isCommercial || name !== ScreenNames.Discover);

  return (
    <Tab.Navigator
      initialRouteName={ScreenNames.Dashboard}
      screenOptions={{ headerShown: false }}
      tabBar={props => <TabBar {...props} />}
    >
      {tabs.map(({ name }) => (
        <Tab.Screen key={name} name={name} component={RouteScreen} />
      ))}
    </Tab.Navigator>
  );
}
