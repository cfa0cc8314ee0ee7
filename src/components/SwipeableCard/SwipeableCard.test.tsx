/*
 * Renders disabled cards with various configurations and compares their whole text, which runs
 * together without separators in drawing order.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { CardConfigurations, createCardConfig } from './CardConfigurations';
import { SwipeableCard } from './SwipeableCard';
import { SwipeableCardProvider } from './SwipeableCardProvider';

const { userPermissions, notification } = CardConfigurations;
/**
 * Holds fields for several configurations at once; a card shows only those its configuration
 * names.
 */
const ITEM = { id: 1, maskedInfo: 'A***', startDate: '1 Mart', endDate: '2 Mart', title: 'Başlık', message: 'İleti' };

// A null end date leaves its label standing with nothing after it, and an unlisted notification
// type falls back to 'Bilgi'. The last case takes its title key from the default and has no badge.
it.each([
  [userPermissions, { reportType: '2' }, 'A***Başlangıç Tarihi: 1 MartBitiş Tarihi: 2 MartRisk Raporu'],
  [userPermissions, { reportType: '3', endDate: null }, 'A***Başlangıç Tarihi: 1 MartBitiş Tarihi: Çek Raporu'],
  [notification, { type: 'success', date: 'dün' }, 'BaşlıkİletiTarih: dünBilgi'],
  [createCardConfig({ fields: [{ key: 'message' }] }), {}, 'Başlıkİleti'],
])('lays out an item by its configuration (%#)', (config, fields, text) => {
  renderScreen(
    <SwipeableCardProvider>
      <SwipeableCard disabled item={{ ...ITEM, ...fields }} contentConfig={config} styles={{}} testID="card" />
    </SwipeableCardProvider>,
  );
  expect(screen.getByTestId('card')).toHaveTextContent(text);
  // A disabled card leaves the action out altogether instead of merely hiding it.
  expect(screen.queryByTestId('card_action_button')).toBeNull();
});
