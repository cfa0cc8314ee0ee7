import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';

/** On a white disc: red alone cannot be made out on a blue card. */
export function WarningMark() {
  return (
    <IconDisc testID="productWarning" size={20} color="secondaryText">
      <Icon name="infoRound" size={18} tintColor="error" strokeWidth={2.4} />
    </IconDisc>
  );
}
