/*
 * Draws the hub as a column of menu items, with a joint failure line below them and a notice sheet
 * for a denied list. Cards, failure and sheet all come from useHubCards, which also decides where
 * a press leads.
 */
import { View } from 'react-native';

import { MenuItem } from '@/components/MenuItem/MenuItem';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { ReadState } from '@/components/ReadState/ReadState';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ReportSharingApprovalsIDs as IDs } from './ReportSharingApprovalsIDs';
import { reportSharingApprovalsStyle } from './reportSharingApprovalsStyle';
import { useHubCards } from './useHubCards';

export function ReportSharingApprovals() {
  const styles = useThemedStyle(reportSharingApprovalsStyle);
  const { t, c } = useAppTranslation();
  const { cards, failure, unauthorizedSheet } = useHubCards();

  // Once id and label are taken out, the rest of a card, now iconName and onPress, is spread onto
  // MenuItem, so a field added to HubCard would reach it too. The cards stay usable while a
  // failure is shown.
  return (
    <View style={styles.page}>
      {cards.map(({ id, label, ...card }) => (
        <MenuItem
          key={id}
          title={label}
          titleIds={IDs.cardLabel(id)}
          customStyle={styles.card}
          {...card}
          {...IDs.cardButton(id)}
        />
      ))}
      {failure && <ReadState read={failure} compact />}

      <NoticeSheet
        sheet={unauthorizedSheet}
        title={c('common.unauthorizedtransaction').value || 'Yetkisiz İşlem'}
        subTitle={t('read.denied')}
        buttonTitle={c('common.ok').value || 'Tamam'}
      />
    </View>
  );
}
