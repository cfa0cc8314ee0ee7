import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { headerTitles } from '@/navigation/headerTitles';
import type { ScreenProps } from '@/navigation/routeParams';
import type * as RouteTable from '@/navigation/routes';
import { isTabName, type ScreenName } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

const actual = jest.requireActual<typeof RouteTable>('@/navigation/routes');

/** Nothing but the route's title and its way back. */
function HeaderAlone({ route: { name } }: ScreenProps<ScreenName>) {
  const { t } = useAppTranslation();
  const title = t(headerTitles[name] ?? actual.routes[name].title ?? '');
  return (
    <ScreenWrapper screenName="BottomNavigation" headerProps={{ title, showBackButton: !isTabName(name) }}>
      {null}
    </ScreenWrapper>
  );
}

const plain = { load: () => Promise.resolve(HeaderAlone), framed: false };

/** The route table with a bare header in place of the chosen screens, for tests that only pass through those. */
export const plainWhere = (isPlain: (name: string) => boolean) => ({
  routes: Object.fromEntries(
    Object.entries(actual.routes).map(([name, route]) => [name, isPlain(name) ? { ...route, ...plain } : route]),
  ),
});

/** With a bare header in place of every screen, for tests of the navigator's own rules. */
export const { routes } = plainWhere(() => true);
