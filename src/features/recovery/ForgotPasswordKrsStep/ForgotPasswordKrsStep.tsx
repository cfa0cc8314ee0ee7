import { Container } from '@/components/Container/Container';
import { useResponsive } from '@/components/theme/useResponsive';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { KrsStep } from '@/features/registration/KrsStep/KrsStep';

/** For a member who has no security question, or has forgotten its answer. */
export function ForgotPasswordKrsStep() {
  const { spacing } = useResponsive();
  return (
    <Container ph={spacing(24)}>
      <KrsStep transactionType={TRANSACTIONTYPES.PAROLAMI_UNUTTUM} flow={TRANSACTIONTYPES.FORGOT_PASSWORD} />
    </Container>
  );
}
