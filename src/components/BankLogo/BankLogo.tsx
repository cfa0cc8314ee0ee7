import { Image, View } from 'react-native';

import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { bankLogoStyle, INK } from './bankLogoStyle';
import { useLogoStage } from './useLogoStage';

interface BankLogoProps {
  /** From `bankLogoUri` or `eftLogoUri`. Without one nothing is requested. */
  uri?: string | null;
  /** Stands in the place of a logo that cannot be had. */
  name?: string | null;
  /** A small plate on a coloured card, or a larger one at the head of a page. */
  variant?: 'card' | 'page';
}

/** A bank's logo, or else its name. The plate is white in both themes: logos are drawn for paper. */
export function BankLogo({ uri, name, variant = 'card' }: BankLogoProps) {
  const styles = useThemedStyle(bankLogoStyle);

  return (
    <View style={[styles.plate, styles[`${variant}Plate`]]}>
      {uri ? <FetchedLogo key={uri} uri={uri} name={name} variant={variant} /> : <Name name={name} variant={variant} />}
    </View>
  );
}

function FetchedLogo({ uri, name, variant }: BankLogoProps & { uri: string; variant: 'card' | 'page' }) {
  const box = useThemedStyle(bankLogoStyle)[`${variant}Logo`];
  const { stage, giveUp } = useLogoStage(uri);

  if (stage === 'missing') return <Name name={name} variant={variant} />;
  return (
    <View accessible role="img" aria-label={name ?? undefined} style={box}>
      {stage === 'loaded' && (
        <Image testID="bankLogo" source={{ uri }} resizeMode="contain" onError={giveUp} style={box} />
      )}
    </View>
  );
}

function Name({ name, variant }: BankLogoProps) {
  const isSmall = variant === 'card';

  return (
    <Text font="DMSansSemiBold" variant={isSmall ? 'xs' : 'sm'} color={INK} numberOfLines={isSmall ? 2 : 1}>
      {name}
    </Text>
  );
}
