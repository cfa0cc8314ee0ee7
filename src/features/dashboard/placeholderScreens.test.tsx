/*
 * Opens the preview through a link in the full navigator, then leaves it by its back button.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { connectBackend } from '@test/connectBackend';
import { reach } from '@test/memberSteps';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

it("shows no words that a link brings to the report's preview, and a way back", async () => {
  await connectBackend();
  await renderNavigator({ link: 'report-preview?name=Deneme' });
  await screen.findByText('Geri dön');
  // The screen must have appeared first, or this would pass on an empty page.
  expect(screen.queryByText('Deneme')).toBeNull();
  await move(() => fireEvent.press(screen.getByText('Geri dön')));
  await reach('Dashboard');
  // The preview is gone from the routes, not covered by the dashboard.
  expect(openRoutes()).toEqual(['BottomNavigation']);
  await screen.findByTestId('nonLoginPackagesTitle');
});
