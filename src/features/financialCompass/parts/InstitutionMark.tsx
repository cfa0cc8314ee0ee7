import { View } from 'react-native';

import { BankLogo } from '@/components/BankLogo/BankLogo';
import { bankLogoStyle, INK } from '@/components/BankLogo/bankLogoStyle';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import type { Bank } from '../products';

interface InstitutionMarkProps {
  bank: Bank;
  /** Makes the logo's address of the bank's code. */
  uriOf: (code: string | undefined) => string | undefined;
  isAnonymous: boolean;
  variant?: 'card' | 'page';
}

/** A bank's logo or name. Of a stranger's bank only the alias is drawn, and nothing is requested. */
export function InstitutionMark({ bank, uriOf, isAnonymous, variant = 'card' }: InstitutionMarkProps) {
  if (isAnonymous) return <AnonymousInstitutionLogo alias={bank.alias} variant={variant} />;
  return bank.code || bank.name ? <BankLogo uri={uriOf(bank.code)} name={bank.name} variant={variant} /> : null;
}

function AnonymousInstitutionLogo({ alias, variant }: { alias?: string; variant: 'card' | 'page' }) {
  const styles = useThemedStyle(bankLogoStyle);

  return (
    <View style={[styles.plate, styles[`${variant}Plate`]]}>
      <Text font="SpaceGroteskSemiBold" variant={variant === 'card' ? 'sm' : 'md'} color={INK} numberOfLines={2}>
        {alias ? `${alias} Kurumu` : 'Finansal Kurum'}
      </Text>
    </View>
  );
}
