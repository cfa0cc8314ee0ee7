/*
 * Registers the bottom tabs in the order of TABS, without Discover for a commercial member. The
 * list follows the store, so a change of member type adds or removes that tab while the navigator
 * stays mounted.
 */
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { RouteScreen } from '../RouteScreen/RouteScreen';
import { ScreenNames } from '../screenNames';
import { Tab } from './Tab';
import { TABS } from './tabs';

export function BottomNavigation() {
  const isCommercial = useAppSelector(selectIsCommercial);
  const tabs = TABS.filter(({ name }) => !isCommercial || name !== ScreenNames.Discover);

  return (
    <Tab.Navigator>
      {tabs.map(({ name }) => (
        <Tab.Screen key={name} name={name} component={RouteScreen} />
      ))}
    </Tab.Navigator>
  );
}
