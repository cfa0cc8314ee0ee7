/*
 * Draws the screen with the results of the member's alerts. useResultWatch supplies the read and,
 * at times, a package reminder; once the read is ready, its value is spread into Findings, which
 * chooses the cards and their order. Until then ReadState stands in its place, with the settings
 * button still within reach. SettingsButton is a component of its own because its position changes
 * with what was found.
 */
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { ReadState } from '@/components/ReadState/ReadState';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { AlertFindings } from '../alertFindings';
import { AlertBox } from '../parts/AlertBox';
import { BankAlertCard } from '../parts/BankAlertCard';
import { useAlertSettingsOpener } from '../useAlertSettingsOpener';
import { alertServiceStyle } from './alertServiceStyle';
import { AmountCard } from './AmountCard';
import { PackageBanner } from './PackageBanner';
import { ScoreCard } from './ScoreCard';
import { useResultWatch } from './useResultWatch';

/** What the member's alerts have found, and the way into their settings. */
export function AlertService() {
  const styles = useThemedStyle(alertServiceStyle);
  const { c } = useAppTranslation();
  const { findings, reminder } = useResultWatch();

  return (
    <ScreenWrapper screenName={ScreenNames.AlertService}>
      <View style={styles.page}>
        <Text variant="md" style={styles.introduction}>
          {c('alertservice.title').desc}
        </Text>
        {reminder && <PackageBanner {...reminder} />}
        {findings.kind === 'ready' ? (
          <Findings {...findings.value} />
        ) : (
          <>
            <ReadState read={findings} placeholder={<View style={styles.placeholder} />} />
            <SettingsButton />
          </>
        )}
      </View>
    </ScreenWrapper>
  );
}

/** With nothing found every card says so; otherwise only what was found takes room, and it comes first. */
function Findings({ debt, limit, score, notices }: AlertFindings) {
  const styles = useThemedStyle(alertServiceStyle);
  const { t } = useAppTranslation();
  // A finding is an object when present, so the first one that exists makes this true, whatever
  // figures it holds.
  const hasThreshold = Boolean(debt ?? limit ?? score);
  const isEmpty = !hasThreshold && notices.length === 0;
  // Compact is the layout for two cards in one row: both amounts found, or nothing found, when
  // both empty cards are drawn. With a debt alone, its card has the full width and keeps the
  // larger text.
  const isCompact = isEmpty || Boolean(debt && limit);

  // Notices alone: the threshold section, heading included, is dropped, and the notices move above
  // the settings button.
  if (!hasThreshold && !isEmpty) {
    return (
      <>
        <Notices notices={notices} />
        <SettingsButton />
      </>
    );
  }

  // Two cases arrive here. With nothing found, isEmpty forces all three cards; otherwise a card
  // needs its own finding. A score alone, for example, leaves out the whole row of amounts, so no
  // empty gap remains above it.
  return (
    <>
      <View style={styles.thresholds}>
        <SectionHeader title={t('alertservice.explanation.6')} />
        {(isEmpty || debt || limit) && (
          <View style={styles.pair}>
            {(isEmpty || debt) && <AmountCard kind="debt" finding={debt} isCompact={isCompact} />}
            {(isEmpty || limit) && <AmountCard kind="limit" finding={limit} isCompact={isCompact} />}
          </View>
        )}
        {(isEmpty || score) && <ScoreCard finding={score} />}
      </View>
      <SettingsButton />
      <Notices notices={notices} />
    </>
  );
}

/**
 * An empty list still draws the box, with the translated description in place of cards.
 */
function Notices({ notices }: Pick<AlertFindings, 'notices'>) {
  const { t, c } = useAppTranslation();

  return (
    <AlertBox title={t('alertservice.financialalerts.title')}>
      {notices.length === 0 && <Text>{c('alertservice.financialalerts.title').desc}</Text>}
      {notices.map((notice, index) => (
        <BankAlertCard key={index} {...notice} />
      ))}
    </AlertBox>
  );
}

function SettingsButton() {
  const styles = useThemedStyle(alertServiceStyle);
  const { t } = useAppTranslation();
  // The press handler discards what this returns, so nothing here waits for the settings to open.
  const openAlertSettings = useAlertSettingsOpener();

  return (
    <TouchableOpacity onPress={() => void openAlertSettings('navigate')} style={styles.settings}>
      <Text font="DMSansMedium" variant="md" style={styles.fill}>
        {t('alertservice.financialnotificationsettings.button')}
      </Text>
      <Icon name="arrowRight" size={24} />
    </TouchableOpacity>
  );
}
