/*
 * Draws the photo button and, beside it, the member's name or score. For most states two text
 * layers lie on top of each other, and one animated value fades them in opposite directions. The
 * caller owns that value and the flag for the upper layer, and has to keep the two in step.
 * Companies and members with an unknown score get fixed lines instead, which the animation does
 * not touch.
 */
import { Animated, Image, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { Text, type TextProps } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { CREDIT_SCORE_ZONE_LABELS, type ZoneKey } from '@/features/creditScore/scoreZones';
import { useCreditScoreStatusColorMapper } from '@/features/creditScore/useCreditScoreStatusColorMapper';
import type { Numeric } from '@/features/reports/reportTypes';
import { SCORE_ZONES } from '@/features/reports/scoreScale';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { jpegUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { nameShorter } from './nameShorter';
import { PHOTO_SIZE, userHeaderStyle } from './userHeaderStyle';

export interface HeaderScore {
  /**
   * Missing, zero or not a number all count as having no score.
   */
  creditScore?: Numeric;
  /**
   * Serves twice: to find the zone's colour, and as the translation key of the zone's name.
   */
  creditStatus?: ZoneKey;
  /** The greeting stays, since the country's average would say that the member has no score. */
  isScoreUnknown?: boolean;
}

interface UserHeaderProps extends HeaderScore {
  /** 1 shows the greeting, 0 the score. */
  fadeAnim: Animated.Value;
  /** True while the greeting is the layer that fades away. */
  isFirstOnTop: boolean;
}

/** The photo, and beside it a greeting that gives way to the score while the sheet covers the score's card. */
export function UserHeader({ fadeAnim, isFirstOnTop, isScoreUnknown, ...score }: UserHeaderProps) {
  const styles = useThemedStyle(userHeaderStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const isAuthenticated = useAppSelector(({ auth }) => auth.isAuthenticated);
  // The hook stands first on purpose. With isAuthenticated in front, && would skip it for a guest,
  // and the number of hooks would change at login.
  const isCompany = useAppSelector(selectIsCommercial) && isAuthenticated;
  const { nameSurname, orgName } = useAppSelector(({ auth }) => auth.accountInfo);

  const hello = t('homepage.hello.explanation');
  // The caption and the guest's headline can share this id because one render shows just one of
  // them.
  const firstLineIds = ElementIDs.text(screen, 'nonLoginTitle');
  // A company sees its organisation's name as the caption, others the greeting. The name below is
  // shortened, so "Ayşe Nur Demir" reads "Ayşe Nur D."
  const overName = (caption?: string) => (
    <>
      <Caption {...firstLineIds}>{caption}</Caption>
      <Headline {...ElementIDs.text(screen, 'title')}>{nameShorter(nameSurname)}</Headline>
    </>
  );

  // The opacities add up to 1: at a fadeAnim of 0.25 the greeting has 0.25 and the score 0.75. The
  // layer that fades away lies on top, yet it is the one hidden from screen readers, so they read
  // the layer that is coming in.
  return (
    <View style={styles.row}>
      <PhotoButton />
      {isCompany || isScoreUnknown ? (
        <View style={styles.texts}>{overName(isCompany ? orgName : hello)}</View>
      ) : (
        <View style={styles.texts}>
          <Animated.View
            aria-hidden={isFirstOnTop}
            style={[styles.layer, { opacity: fadeAnim, zIndex: isFirstOnTop ? 1 : 0 }]}
          >
            {isAuthenticated ? overName(hello) : <Headline {...firstLineIds}>{hello}</Headline>}
          </Animated.View>
          <Animated.View
            aria-hidden={!isFirstOnTop}
            style={[styles.layer, { opacity: Animated.subtract(1, fadeAnim), zIndex: isFirstOnTop ? 0 : 1 }]}
          >
            <ScoreLines {...score} isGuest={!isAuthenticated} />
          </Animated.View>
        </View>
      )}
    </View>
  );
}

function PhotoButton() {
  const styles = useThemedStyle(userHeaderStyle);
  const screen = useScreenPart();
  const { t } = useAppTranslation();
  // With || an empty string also falls through to the device owner's picture; ?? would stop at it.
  const photo = useAppSelector(({ auth, secureSdk }) => auth.profilePhoto || secureSdk.deviceOwner?.profilePicture);

  // Profile sits inside the bottom navigation, so the call names that navigator and passes the
  // screen as its parameter.
  return (
    <TouchableOpacity
      {...ElementIDs.button(screen, 'profileButton')}
      aria-label={t('profile.button')}
      onPress={() => navigate(ScreenNames.BottomNavigation, { screen: ScreenNames.Profile })}
      style={styles.photoButton}
    >
      {photo ? (
        <Image source={{ uri: jpegUri(photo) }} resizeMode="cover" style={styles.photo} />
      ) : (
        <Icon name="nonLoginUser" size={PHOTO_SIZE} />
      )}
    </TouchableOpacity>
  );
}

/** The member's score over its zone; without a score, the country's average. */
function ScoreLines({
  creditScore,
  creditStatus,
  isGuest,
}: Omit<HeaderScore, 'isScoreUnknown'> & { isGuest: boolean }) {
  const styles = useThemedStyle(userHeaderStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // The index found in one list is used in the other, so SCORE_ZONES and CREDIT_SCORE_ZONE_LABELS
  // must keep the same order. Without a matching status it is -1, and the label is undefined.
  const rank = SCORE_ZONES.findIndex(({ key }) => key === creditStatus);
  // Being a hook, this runs even when no dot is drawn.
  const zoneColor = useCreditScoreStatusColorMapper(CREDIT_SCORE_ZONE_LABELS[rank]);
  // Number(undefined) is NaN and Number('0') is 0, so both mean no score, while '1480' counts as
  // one. A guest has none whatever is passed.
  const hasScore = !isGuest && Boolean(Number(creditScore));
  // The ending tells the two cases apart: nonLoginAverageRiskTitle-1 for a guest, -0 for a member.
  const ids = (name: string) => ElementIDs.text(screen, `${name}-${isGuest ? 1 : 0}`);

  // A score without a status keeps its number and leaves the headline empty. It does not fall back
  // to the average, which would be read as the member's own zone.
  return (
    <>
      <View style={styles.scoreLine}>
        <Caption {...ids('nonLoginAverageRiskTitle')}>
          {hasScore ? creditScore : t('homepage.turkeycreditscore.explanation')}
        </Caption>
        {hasScore && <View style={[styles.dot, { backgroundColor: zoneColor }]} />}
      </View>
      <Headline {...ids('nonLoginAverageRiskNumber')}>
        {hasScore ? creditStatus && t(creditStatus) : t('homepage.turkeyaveragecreditscore')}
      </Headline>
    </>
  );
}

/**
 * The props are spread last, so a caller can override the defaults as well as add ids.
 */
const Caption = (props: TextProps) => <Text color="#FFFFFFBF" numberOfLines={1} {...props} />;

const Headline = (props: TextProps) => (
  <Text font="SpaceGroteskMedium" variant="lg" color="secondaryText" numberOfLines={1} {...props} />
);
