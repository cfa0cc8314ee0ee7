/*
 * Lays out a drawer's legal status as two cards side by side and a third below them, and holds the
 * two sheets that the ban card can open. The status arrives already worked out; its `ban.opens`
 * says which sheet a press should bring up, if any. The place of use decides the cards' ground and
 * some of the ids.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import type { DrawerStatus } from '../../drawerStatus';
import { Columns } from '../Card';
import { cardStyle } from '../cardStyle';
import { useElementIds } from '../useElementIds';
import { CheckBanModal } from './CheckBanModal';
import { CheckStatusModalCard } from './CheckStatusModalCard';
import { UYAPDecisionListModal } from './UYAPDecisionListModal';

/**
 * Each place needs a ground that stands out from its own page, as `CheckStatusModalCard` requires.
 * A new place is added here, and the type of `place` follows from the keys.
 */
const PLACES = {
  report: { ground: 'background', bankruptcyId: 'bankruptcyDecision', banSheetId: 'checkBanBottomSheet' },
  purchase: { ground: 'textFieldBaseColor', bankruptcyId: 'totalCheckAmount', banSheetId: 'banOfChecksBottomSheet' },
} as const;

/** Ban, bankruptcy and injunction, with the sheets that tell more of a ban. */
export function StatusCards({ status, place }: { status: DrawerStatus; place: keyof typeof PLACES }) {
  const styles = useThemedStyle(cardStyle);
  const ids = useElementIds();
  // The keys are the values that `ban.opens` may hold, so renaming one means changing the status
  // as well. Both hooks run on every render, whichever sheet is needed.
  const sheets = { banDate: useSheet(), decisions: useSheet() };
  const { ground, bankruptcyId, banSheetId } = PLACES[place];
  // With 'decisions', a press calls `sheets.decisions.open()`. When it is undefined, so is
  // `onPress`, and the ban card becomes a plain summary without an arrow.
  const { opens } = status.ban;

  // In both modals `testID` follows the spread ids, so it wins over one that the spread may bring.
  // The sheets stand inside the spaced view but are opened only through their handles.
  return (
    <View style={styles.cards}>
      <Columns>
        <CheckStatusModalCard
          {...status.ban}
          idKey="totalCheckCount"
          title="financialreports.checkban"
          ground={ground}
          onPress={opens && (() => sheets[opens].open())}
        />
        <CheckStatusModalCard
          {...status.bankruptcy}
          idKey={bankruptcyId}
          title="financialreports.bankruptcydecision"
          ground={ground}
        />
      </Columns>
      <CheckStatusModalCard
        {...status.injunction}
        idKey="totalCheckAmount"
        title="financialreports.precautionarymesasuredecision"
        ground={ground}
      />

      <CommonBottomSheetModal
        sheet={sheets.banDate}
        showCrossBackground
        {...ids.modal('checkBanModal')}
        testID={banSheetId}
      >
        <CheckBanModal checkBanDate={status.banDate} />
      </CommonBottomSheetModal>
      <CommonBottomSheetModal
        sheet={sheets.decisions}
        snapPoints={['70%']}
        showCrossBackground
        {...ids.modal('uyapDecisionModal')}
        testID="uyapDecisionBottomSheet"
      >
        <UYAPDecisionListModal decisions={status.decisions} />
      </CommonBottomSheetModal>
    </View>
  );
}
