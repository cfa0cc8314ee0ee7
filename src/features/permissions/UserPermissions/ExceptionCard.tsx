/*
 * Turns one exception row into a swipeable card. Whether the row has a removal decides the
 * configuration and whether the card can be acted on, and its report type decides the colours.
 */
import { CardConfigurations } from '@/components/SwipeableCard/CardConfigurations';
import { SwipeableCard } from '@/components/SwipeableCard/SwipeableCard';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { PERMISSION_TYPES } from '../permissionCodes';
import type { RemovePermissionRequest } from '../permissionTypes';
import type { ExceptionRow } from './exceptionLists';
import { UserPermissionsIDs } from './UserPermissionsIDs';
import { userPermissionsStyle } from './userPermissionsStyle';

interface ExceptionCardProps {
  row: ExceptionRow;
  index: number;
  onDelete: (removal: RemovePermissionRequest) => void;
}

/**
 * face is what the card shows; removal is the finished request body that onDelete passes on
 * untouched.
 */
export function ExceptionCard({ row: { face, removal }, index, onDelete }: ExceptionCardProps) {
  const styles = useThemedStyle(userPermissionsStyle);
  const config = removal ? CardConfigurations.userPermissions : CardConfigurations.userPermissionsReceived;
  const isRisk = face.reportType === PERMISSION_TYPES.RISK;
  // Drops an identity line that has no value: a face with a tckn but no vkn keeps only the tckn
  // line. Other fields stay even when empty.
  const isLacking = (key: string) => (key === 'tckn' || key === 'vkn') && !face[key];

  // The configuration is shared between cards, so the filtered fields go into a copy.
  return (
    <SwipeableCard
      // Not the server's id, which a risk row and a cheque row can share.
      item={{ ...face, id: index }}
      contentConfig={{ ...config, fields: config.fields.filter(({ key }) => !isLacking(key)) }}
      styles={{ ...styles, reportLabel: [styles.reportLabel, isRisk && styles.labelOnDark] }}
      cardBackground={isRisk ? 'waitingApprovalBackgroundInd' : 'waitingApprovalBackgroundCom'}
      disabled={!removal}
      onActionPress={() => removal && onDelete(removal)}
      {...UserPermissionsIDs.cards.userPermissionCard(index)}
    />
  );
}
