import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';

const FROSTED = 'rgba(255, 255, 255, 0.16)';

/** Says, on a dark card, that the card leads somewhere. */
export function ArrowBadge() {
  return (
    <IconDisc size={40} color={FROSTED}>
      <Icon name="upRight" size={24} />
    </IconDisc>
  );
}
