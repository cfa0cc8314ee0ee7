/*
 * Lists the suggestions for a better score, a few at first and the rest on demand, each fading in
 * as it appears. The texts come from the content below one key in the current language, and their
 * number alone decides whether there is a section and a button.
 */
import { useState, useEffect } from 'react';
import { View, Animated } from 'react-native';

import { Button } from '@/components/Button/Button';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { animateTo } from '@/components/theme/animateTo';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { getTextsBelow } from '@/services/content/getTextsBelow';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FinancialFitTutorialIDs as IDs } from './FinancialFitTutorialIDs';
import { financialFitTutorialStyle } from './financialFitTutorialStyle';

const SHOWN_AT_FIRST = 3;
/**
 * How far below its place a suggestion starts, in layout units.
 */
const RISE = 12;

export function Suggestions() {
  const styles = useThemedStyle(financialFitTutorialStyle);
  const { t, lang } = useAppTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  const suggestions = getTextsBelow('financialfit.list.explanation', lang);
  // Without texts the heading and the count vanish too. This return has to stay below the hooks,
  // which must run on each render.
  if (suggestions.length === 0) return null;

  // The event is sent on folding as well as on unfolding.
  function toggle() {
    EventHelpers.financialFitSuggestionsMoreButton();
    setIsExpanded(!isExpanded);
  }

  // The count names all suggestions, even those still folded: with five texts it says 5 above
  // three cards. An `undefined` end makes `slice` keep the whole list, and the button is left out
  // when three or fewer leave nothing to unfold.
  return (
    <View style={styles.stack}>
      <View style={styles.texts}>
        <SectionHeader title={t('financialfit.list.title')} titleIds={IDs.suggestionsTitle} />
        <Text {...IDs.suggestionsCount} color="body500">
          {`${suggestions.length} ${t('financialfit.explanation.3')}`}
        </Text>
      </View>
      {suggestions.slice(0, isExpanded ? undefined : SHOWN_AT_FIRST).map((text, index) => (
        <Suggestion key={index} text={text} index={index} />
      ))}
      {suggestions.length > SHOWN_AT_FIRST && (
        <Button
          {...IDs.showMore}
          variant="text"
          size="md"
          underlined
          lockDuration={0}
          aria-expanded={isExpanded}
          title={isExpanded ? t('common.showless.button') : t('common.showmore.button')}
          onPress={toggle}
        />
      )}
    </View>
  );
}

/**
 * Keyed by position, the first three stay mounted when the list unfolds, so only the new ones play
 * their entrance. Folding unmounts the rest, and they fade in again next time.
 */
function Suggestion({ text, index }: { text: string; index: number }) {
  const styles = useThemedStyle(financialFitTutorialStyle);
  // The initializer function creates the value once per mounted card; a new one on each render
  // would restart the entrance.
  const [opacity] = useState(() => new Animated.Value(0));
  // Tied to the opacity, so one animation drives both: at 0.5 the card is 6 below its place.
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });

  useEffect(() => {
    const entrance = animateTo(opacity, 1);
    entrance.start();
    // Stops an entrance that is still running when the card is folded away.
    return () => entrance.stop();
  }, [opacity]);

  return (
    <Animated.View style={[styles.card, { opacity, transform: [{ translateY }] }]}>
      <Text {...IDs.suggestion(index)} style={styles.line}>
        {text}
      </Text>
    </Animated.View>
  );
}
