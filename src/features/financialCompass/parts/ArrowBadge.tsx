import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';

import { FROSTED } from './compassStyle';

/** Says, on a dark card, that the card leads somewhere. */
export function ArrowBadge() {
  return (
    <IconDisc size={40} color={FROSTED}>
      <Icon name="upRight" size={24} />
    </IconDisc>
  );
}
