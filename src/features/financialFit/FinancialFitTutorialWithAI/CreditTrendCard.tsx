/*
 * Draws a banner on a background picture: an optional icon on the left and two lines of text
 * beside it. The looks come from two styles together, `darkCard` for the padding and the corners
 * and `row` for the sideways layout.
 */
import { View } from 'react-native';

import type { ImageKey } from '@/components/Picture/Images';
import { Picture } from '@/components/Picture/Picture';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FinancialFitTutorialWithAIIDs as IDs } from './FinancialFitTutorialWithAIIDs';
import { financialFitTutorialWithAIStyle } from './financialFitTutorialWithAIStyle';

interface CreditTrendCardProps {
  title?: string;
  subtitle?: string;
  /** A path in the object storage. */
  iconTitle?: string;
  backgroundImg: ImageKey;
}

/**
 * Both texts default to an empty one, since `t` is called on them whether or not the content has
 * them. Without an icon path nothing holds its place, and the texts, which fill the row, take the
 * whole width.
 */
export function CreditTrendCard({ title = '', subtitle = '', iconTitle, backgroundImg }: CreditTrendCardProps) {
  const styles = useThemedStyle(financialFitTutorialWithAIStyle);
  const { t } = useAppTranslation();

  return (
    <Picture name={backgroundImg} style={[styles.darkCard, styles.row]}>
      {iconTitle ? <RemoteSvg uri={storageUri(iconTitle)} width={48} height={48} /> : null}
      <View style={[styles.fill, styles.texts]}>
        <Text {...IDs.text('creditTrendCardTitle')} variant="xs" color="secondaryText">
          {t(title)}
        </Text>
        <Text {...IDs.text('creditTrendCardSubTitle')} font="SpaceGroteskSemiBold" variant="md" color="secondaryText">
          {t(subtitle)}
        </Text>
      </View>
    </Picture>
  );
}
