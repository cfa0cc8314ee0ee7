/*
 * Chooses what a tab shows from the state of its list and of the last deletion. The checks run in
 * a fixed order, and the first that applies returns: loading, unreadable list, failed deletion, no
 * rows, rows. A refused cheque list does not end the chain, since the risk rows can still be shown
 * below its message.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { EmptyRing } from '@/components/Empty/EmptyRing';
import { EmptySentence } from '@/components/Empty/EmptySentence';
import { ReadState } from '@/components/ReadState/ReadState';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { failureWords } from '../failureWords';
import { PERMISSION_TO_TYPE } from '../permissionCodes';
import { ExceptionCard } from './ExceptionCard';
import { UserPermissionsIDs as IDs } from './UserPermissionsIDs';
import { userPermissionsStyle } from './userPermissionsStyle';
import type { useUserPermissions } from './useUserPermissions';

/**
 * Looked up by direction, so the keys must equal the values of PERMISSION_TO_TYPE.
 */
const EMPTY_TEXTS = {
  given: 'settings.reportsharingapprovals.definedexception.emptygivenpermissions.error',
  received: 'settings.reportsharingapprovals.definedexception.emptyrecievedpermissions.error',
};

/** What the chosen tab holds. */
export function ExceptionRows({ direction, list, show, removal }: ReturnType<typeof useUserPermissions>) {
  const { t, c } = useAppTranslation();
  const isGiven = direction === PERMISSION_TO_TYPE.GIVEN;
  const unexpected = c('common.failedtoloaddata').desc;
  // The retry loads the tab that is showing, through show(direction).
  const refusal = (message: string) => (
    <ReadState read={{ kind: 'refused', message, reload: () => show(direction) }} compact />
  );
  const progress = (key: string) => (
    <Text role="status" color="body500" align="center" {...IDs[direction].loading}>
      {t(key)}
    </Text>
  );

  if (list.kind === 'loading') return progress('common.loading');
  // Beyond this block the list is ready and list.value can be read. Only the failed kind is
  // searched for words; the others get the general text.
  if (list.kind !== 'ready') {
    const failed = failureWords(list.kind === 'failed' ? list : {}) || unexpected;
    return (
      <ListNotice ids={IDs.given} hasFailed>
        <ReadState read={list} texts={{ failed }} compact />
      </ListNotice>
    );
  }
  // Stands before the rows, so a failed deletion takes the place of the list until the next load.
  // The other tab is not affected.
  if (isGiven && removal.error) {
    return (
      <ListNotice ids={{ ...IDs.given, text: IDs.removeError }} hasFailed>
        {refusal(removal.error)}
      </ListNotice>
    );
  }

  const { rows, chequeRefusal } = list.value;
  // No rows together with a refusal does not prove that there are none. The test is against
  // undefined because an empty string is a refusal too, one without words.
  if (rows.length === 0 && chequeRefusal === undefined) {
    return (
      <ListNotice ids={IDs[direction]}>
        <EmptySentence role="status">{t(EMPTY_TEXTS[direction])}</EmptySentence>
      </ListNotice>
    );
  }

  // An empty refusal takes the general text here. While a deletion runs, the rows stay on show
  // below the progress line.
  return (
    <>
      {isGiven && removal.isLoading && progress('common.deleting')}
      {chequeRefusal !== undefined && refusal(chequeRefusal || unexpected || '')}
      {rows.map((row, index) => (
        <ExceptionCard key={index} row={row} index={index} onDelete={removal.confirmation.open} />
      ))}
    </>
  );
}

/**
 * The container, icon and text ids come from the caller, which lets the failed deletion put its
 * own id on the text.
 */
function ListNotice({ ids, hasFailed, children }: { ids: typeof IDs.given; hasFailed?: boolean; children: ReactNode }) {
  const styles = useThemedStyle(userPermissionsStyle);

  return (
    <View style={styles.notice} {...ids.container}>
      <EmptyRing iconName="closed" iconSize={64} hasFailed={hasFailed} {...ids.icon} />
      <View {...ids.text}>{children}</View>
    </View>
  );
}
