/*
 * Shows sample credit products under a heading, each as a card with a strip of advice below it.
 * The items hold content keys, which `Suggestion` looks up: `c` gives an entry with a value and a
 * description, and `t` gives a plain text. One entry therefore fills two places: `bank` gives the
 * name on the card and the advice in the strip, while `Amount` splits a debt or a limit into its
 * label and its figure.
 */
import { View } from 'react-native';

import { IconDisc } from '@/components/IconDisc/IconDisc';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { CmsEntry } from '@/services/content/flatMap';
import { withWholeAmounts } from '@/services/format/amounts';
import { twoDigits } from '@/services/format/digits';
import { slugify } from '@/services/format/slugify';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { CreditSuggestion } from './creditSuggestions';
import { FinancialFitTutorialWithAIIDs as IDs } from './FinancialFitTutorialWithAIIDs';
import { financialFitTutorialWithAIStyle } from './financialFitTutorialWithAIStyle';

interface CreditSuggestionListProps {
  title?: string;
  description?: string;
  product: CreditSuggestion[];
}

/**
 * The outer view and the list share one style, so the gap below the heading equals the gap between
 * two suggestions.
 */
export function CreditSuggestionList({ title = '', description, product }: CreditSuggestionListProps) {
  const styles = useThemedStyle(financialFitTutorialWithAIStyle);

  return (
    <View style={styles.suggestions}>
      <View style={styles.texts}>
        <SectionHeader title={title} />
        <Text color="body500" style={styles.line}>
          {description}
        </Text>
      </View>
      <View {...IDs.list('creditSuggestionList')} style={styles.suggestions}>
        {product.map(suggestion => (
          <Suggestion key={suggestion.id} {...suggestion} />
        ))}
      </View>
    </View>
  );
}

/**
 * The `id` must be unique in the list: it is the React key, it keeps the element IDs of the cards
 * apart, and it is the number shown in the disc. The pointer has the colour of the advice strip,
 * so that the two read as one speech bubble under the card. It stands before the disc and the text
 * so that they are drawn over it.
 */
function Suggestion({ id, bank, type, debt, limit }: CreditSuggestion) {
  const styles = useThemedStyle(financialFitTutorialWithAIStyle);
  const { t, c } = useAppTranslation();

  return (
    <View style={styles.stack}>
      <View style={styles.card}>
        <View style={styles.row}>
          <Text
            {...IDs.text(`creditSuggestionBankName_${id}`)}
            font="SpaceGroteskSemiBold"
            variant="md"
            style={styles.fill}
          >
            {c(bank).value}
          </Text>
          <View style={styles.pill}>
            <Text {...IDs.text(`creditSuggestionType_${id}`)} font="DMSansMedium" variant="xs" color="accentText">
              {t(type)}
            </Text>
          </View>
        </View>
        <View style={styles.row}>
          <Amount entry={c(debt)} />
          <Amount entry={c(limit)} />
        </View>
      </View>
      <View style={[styles.row, styles.advice]}>
        <View style={styles.pointer} />
        <IconDisc size={32} color="background">
          <Text {...IDs.text(`creditSuggestionNumber_${id}`)} font="SpaceGroteskSemiBold" color="accentText">
            {twoDigits(id)}
          </Text>
        </IconDisc>
        <Text
          {...IDs.text(`creditSuggestionText_${id}`)}
          font="DMSansMedium"
          color="secondaryText"
          style={[styles.fill, styles.line]}
        >
          {withWholeAmounts(c(bank).desc)}
        </Text>
      </View>
    </View>
  );
}

function Amount({ entry: { value: label, desc: amount } }: { entry: CmsEntry }) {
  const styles = useThemedStyle(financialFitTutorialWithAIStyle);
  // The element ID is made from the label on show and not from the content key, so it changes with
  // the content and the language. Amounts with equal labels, even on different cards, get equal
  // IDs, and a lookup by ID must then expect several matches.
  const name = `creditSuggestion_${slugify(label, { replacement: '_' })}`;

  return (
    <View style={[styles.fill, styles.texts]}>
      <Text {...IDs.text(name)} variant="xs" color="body500">
        {label}
      </Text>
      <Text {...IDs.text(`${name}_description`)} font="SpaceGroteskSemiBold" variant="md">
        {amount}
      </Text>
    </View>
  );
}
