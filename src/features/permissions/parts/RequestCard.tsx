/*
 * Draws one sharing request as a card that is pressed as a whole, with party and report name
 * above, request date and remaining time below. The party's kind picks the background picture, and
 * the ink, tag and arrow go with it. The card keeps no clock of its own: RequestList counts down
 * and hands in the new minutes.
 */
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PARTY_KIND } from '../permissionCodes';
import type { SharingRequest } from '../requestReplies';
import { formatMinutes } from '../useRequestTime';
import { requestCardStyle } from './requestCardStyle';

/**
 * Partial, since spreading an absent entry adds no props.
 */
export type RequestCardIds = Partial<Record<'button' | 'name' | 'tag' | 'date' | 'remaining', ElementIdProps>>;

interface RequestCardProps {
  request: SharingRequest;
  /**
   * What is left now, not what `request.timeLeft` says: 61 minutes loaded and 1 elapsed arrive
   * here as 60.
   */
  minutes: number;
  onPress: () => void;
  ids: RequestCardIds;
}

export function RequestCard({ request, minutes, onPress, ids }: RequestCardProps) {
  const styles = useThemedStyle(requestCardStyle);
  const { t } = useAppTranslation();
  const isPerson = request.partyKind === PARTY_KIND.PERSON;
  // Not the opposite of `isPerson`. A request of neither kind gets the company's picture and ink,
  // but the 'upRight' arrow on a 'primary' disc.
  const isCompany = request.partyKind === PARTY_KIND.COMPANY;
  // Must suit the picture chosen below: the person's is the dark one, which is also why its tag
  // and disc take `tagOnDark`.
  const ink = isPerson ? 'secondaryText' : 'primaryText';

  return (
    <TouchableOpacity activeOpacity={0.8} onPress={onPress} style={styles.touchable} {...ids.button}>
      <Picture name={isPerson ? 'waitingApprovalBackgroundInd' : 'waitingApprovalBackgroundCom'} style={styles.card}>
        <View style={styles.top}>
          <Text font="DMSansMedium" variant="md" color={ink} numberOfLines={2} style={styles.fill} {...ids.name}>
            {request.party}
          </Text>
          <View style={[styles.tag, isPerson && styles.tagOnDark]}>
            <Text font="DMSansMedium" variant="xs" color="secondaryText" {...ids.tag}>
              {request.reportName}
            </Text>
          </View>
        </View>
        <View style={styles.bottom}>
          <View style={styles.lines}>
            <Text variant="xs" color={ink} {...ids.date}>
              {t('settings.reportsharingapprovals.requestdate')}: {request.requestedAt}
            </Text>
            <View style={styles.timeLine} {...ids.remaining}>
              <Text variant="xs" color={ink}>
                {t('settings.reportsharingapprovals.remainingtime')}:{' '}
              </Text>
              <View style={styles.plate}>
                <Text font="DMSansSemiBold" variant="xs" color="error">
                  {formatMinutes(minutes)}
                </Text>
              </View>
            </View>
          </View>
          <IconDisc size={36} color={isCompany ? 'background' : 'primary'} style={isPerson && styles.tagOnDark}>
            <Icon name={isCompany ? 'upRightBlack' : 'upRight'} size={20} />
          </IconDisc>
        </View>
      </Picture>
    </TouchableOpacity>
  );
}
