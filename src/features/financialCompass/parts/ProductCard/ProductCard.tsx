/*
 * Draws one product as a bank card: the institution's mark, the debt beside a limit or a loan
 * type, the share used, and a note. Pressing it puts the product into the store slot of its kind
 * and then opens that kind's detail page. What the card shows depends on the kind and on whose
 * report it is: another person's product has an anonymous mark and no note.
 */
import { View } from 'react-native';

import { CardFigure } from '@/components/CardFigure/CardFigure';
import { ElementIDs, type ElementIdProps } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { bankLogoUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import { PRODUCT_KINDS, useDetailTitle } from '../../productKinds';
import type { Product, ProductKind } from '../../products';
import { BankCard, bankCardIds } from '../BankCard';
import { compassStyle } from '../compassStyle';
import { InstitutionMark } from '../InstitutionMark';
import { WarningMark } from '../WarningMark';
import { productCardStyle } from './productCardStyle';
import { productNote, type ProductNote } from './productNote';

interface ProductCardProps {
  kind: ProductKind;
  product: Product;
  /** Its place in the list. */
  elementKey: number;
  isThirdPerson: boolean;
}

/** A credit card, a loan or an overdraft account. A press keeps the product for its detail page, and opens that. */
export function ProductCard({ kind, product, elementKey, isThirdPerson }: ProductCardProps) {
  const styles = useThemedStyle(compassStyle);
  const { faded } = useThemedStyle(productCardStyle);
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const isLoan = kind === 'loan';
  // A loan borrows the title of the card kind here, so its identifiers are built from that title
  // and not from the loan's own.
  const ids = bankCardIds(useDetailTitle(isLoan ? 'card' : kind), elementKey);

  // The product is stored before the navigation, because the route carries only isThirdPerson and
  // the page would otherwise open without this product in the store.
  function open() {
    dispatch(PRODUCT_KINDS[kind].setPressed(product));
    navigate(PRODUCT_KINDS[kind].detailScreen, { isThirdPerson });
  }

  // Only the mark of a closed product is faded; its figures keep their full strength.
  const mark = (
    <View style={product.isClosed && faded}>
      <InstitutionMark bank={product.bank} uriOf={bankLogoUri} isAnonymous={isThirdPerson} />
    </View>
  );

  // An empty or absent amount becomes "-", while the text "0" is not empty and stays. For another
  // person productNote is not even called.
  return (
    <BankCard ground="background" mark={mark} reportedOn={product.reportedOn} ids={ids} onPress={open}>
      <View style={styles.row}>
        <CardFigure
          size="lg"
          label={t(isLoan ? 'financialcompass.outstandingprincipal' : 'common.totaldebt')}
          value={product.debt || '-'}
          ids={ids.totalDebt}
        />
        {isLoan ? (
          <CreditTypeCard creditType={product.loanType} />
        ) : (
          <CardFigure
            size="lg"
            align="right"
            label={t('common.totallimit')}
            value={product.limit || '-'}
            ids={ids.totalLimit}
          />
        )}
      </View>
      <ProgressBar aria-hidden progress={product.percentUsed} />
      {!isThirdPerson && <Note {...productNote(kind, product, t)} ids={ids.infoText} />}
    </BankCard>
  );
}

/**
 * Takes the place of the limit figure on a loan. Without a type it draws nothing, and the debt
 * stands alone in the row.
 */
function CreditTypeCard({ creditType }: { creditType?: string }) {
  const styles = useThemedStyle(productCardStyle);
  const screen = useScreenPart();

  if (!creditType) return null;
  return (
    <View style={styles.chip}>
      <Text
        font="DMSansMedium"
        variant="xs"
        color="secondaryText"
        numberOfLines={2}
        {...ElementIDs.text(screen, 'creditType')}
      >
        {creditType}
      </Text>
    </View>
  );
}

function Note({ text, isWarning, ids }: ProductNote & { ids: ElementIdProps }) {
  const styles = useThemedStyle(compassStyle);

  // Both must be lacking for the line to go. A closed product can have a warning without words,
  // and then the mark is drawn beside an empty text.
  if (!text && !isWarning) return null;
  return (
    <View style={styles.line}>
      {isWarning && <WarningMark />}
      <Text
        font={isWarning ? 'DMSansSemiBold' : 'DMSansRegular'}
        variant="xs"
        color="secondaryText"
        numberOfLines={2}
        style={styles.shrinking}
        {...ids}
      >
        {text}
      </Text>
    </View>
  );
}
