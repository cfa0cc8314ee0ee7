import type { ScreenProps } from '@/navigation/routeParams';

import { BankApproval } from '../bank/BankApproval';
import { useThreeDSecure } from './useThreeDSecure';

export function ThreeDSecure({ route }: ScreenProps<'ThreeDSecure'>) {
  return <BankApproval {...useThreeDSecure(route.params)} />;
}
