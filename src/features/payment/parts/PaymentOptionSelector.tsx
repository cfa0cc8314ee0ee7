/*
 * Lists the offered payment options as radio cards and gives each the content its kind needs: a
 * package changer, the balance or the card form. The `choice` object owns the selection, and
 * presses go to it through `select`. Two refs carry what scrolling needs from a press to the
 * layout that follows: whether the card form is being opened, and where the list begins.
 * `MissingOptions` and the package sheet stand below the cards whatever the options are.
 */
import { useRef, type ReactNode, type Ref, type RefObject } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type ScrollView } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { prefersReducedMotion } from '@/platform/motion/motion';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CardPaymentForm } from '../CardPaymentForm/CardPaymentForm';
import type { CardPaymentFormHandle } from '../CardPaymentForm/useCardPaymentForm';
import { cardTermsOf, hasPackageOption, priceOf } from '../offeredOptions';
import { PaymentOptionCode } from '../paymentCodes';
import type { PaymentOption, UsablePackage } from '../paymentTypes';
import type { PaymentChoice } from '../usePaymentChoice';
import { ChangePackageModal } from './ChangePackageModal';
import { MissingOptions } from './MissingOptions';
import { PaymentOptionCard } from './PaymentOptionCard';

interface PaymentOptionSelectorProps {
  choice: PaymentChoice;
  cardForm: Ref<CardPaymentFormHandle>;
  /** Holds the list directly, and is scrolled to the card form when the member opens that. */
  scrollRef: RefObject<ScrollView | null>;
}

/** What stays in sight above the opened card form. */
const AIR = 8;

/**
 * Gives undefined when there is no package, and the card then leaves its subtitle out. A missing
 * name or count becomes an empty text, so the word "undefined" is not shown.
 */
const usesOf = (paying?: UsablePackage) =>
  paying && `${paying.productName ?? ''} \nKalan Kullanım: ${paying.remainingUsageCount ?? ''} Adet`;

/** One card for each way in which the member can pay. */
export function PaymentOptionSelector({ choice, cardForm, scrollRef }: PaymentOptionSelectorProps) {
  const { options, packages, selectedOption, selectedPackage } = choice;
  const { t } = useAppTranslation();
  const styles = useThemedStyle(paymentOptionSelectorStyle);
  const packageSheet = useSheet();
  // A ref, because setting it must not cause a render and the layout callback has to read its
  // latest value.
  const isOpeningCardForm = useRef(false);
  const listTop = useRef(0);

  function select(option: PaymentOption) {
    // Set before the selection changes, since the layout event comes after the render which that
    // change causes. Pressing the card that is already selected gives false: nothing opens then,
    // and a flag left standing would make some later layout scroll the page.
    isOpeningCardForm.current = option !== selectedOption && option.paymentOption === PaymentOptionCode.CREDIT_CARD;
    choice.selectOption(option);
  }

  function showOpenedForm({ nativeEvent }: LayoutChangeEvent) {
    // The event gives the card's place within the radio group, which is the first thing in the
    // list, so the list's own offset is added. With the list at 120 and the card at 84 the page
    // scrolls to 120 + 84 - 8 = 196.
    const y = listTop.current + nativeEvent.layout.y - AIR;
    if (isOpeningCardForm.current) scrollRef.current?.scrollTo({ y, animated: !prefersReducedMotion() });
    // Cleared after the first layout, so that later changes of the form's height do not move the
    // page while the member is typing.
    isOpeningCardForm.current = false;
  }

  function drawOption(option: PaymentOption): ReactNode {
    const key = option.paymentOption;
    // Shared by all three kinds of card; a branch that spreads it first can still replace a value,
    // as the balance does with its title. `selected` compares object identity, so the selected
    // option must be the very object from `options`, not an equal copy.
    const card = {
      id: choice.goods.kind === 'package' ? key : undefined,
      title: option.paymentOptionDesc,
      price: hasPackageOption(options) ? priceOf(option) : undefined,
      selected: option === selectedOption,
      disabled: !choice.isUsable(option),
      onPress: () => select(option),
    };

    switch (option.paymentOption) {
      // Until a package is selected the subtitle describes the first one. The button to change it
      // appears only when there are at least two to choose from.
      case PaymentOptionCode.PACKAGE:
        return (
          <PaymentOptionCard key={key} {...card} subTitle={usesOf(selectedPackage ?? packages[0])} alignsTop>
            {packages.length > 1 && (
              <Button
                title="Paket Değiştir"
                variant="outline"
                size="md"
                onPress={() => packageSheet.open()}
                customStyle={styles.changePackage}
              />
            )}
          </PaymentOptionCard>
        );
      case PaymentOptionCode.BALANCE:
        return (
          <PaymentOptionCard
            key={key}
            {...card}
            title={t('common.payfromyourbalance')}
            subTitle={`${t('packages.balance')} ${choice.reads.balance.value?.text ?? ''}`}
          />
        );
      // Takes each code other than the two above, so a further option in the list would get the
      // card form too. This is the one branch that passes `onLayout`, because only the form is
      // scrolled to.
      default:
        return (
          <PaymentOptionCard key={key} {...card} onLayout={showOpenedForm}>
            <CardPaymentForm
              ref={cardForm}
              terms={cardTermsOf(choice.goods, option)}
              threeDsecureShow={choice.threeDsecureShow}
              onEdit={choice.keepSelection}
            />
          </PaymentOptionCard>
        );
    }
  }

  // The outer view records its own offset for `showOpenedForm`. With no options the radio group is
  // left out altogether, so no empty group is announced and no extra gap stands above
  // `MissingOptions`.
  return (
    <View style={styles.list} onLayout={({ nativeEvent }) => void (listTop.current = nativeEvent.layout.y)}>
      {options.length > 0 && (
        <View role="radiogroup" style={styles.list}>
          {options.map(drawOption)}
        </View>
      )}
      <MissingOptions choice={choice} />
      <ChangePackageModal
        sheet={packageSheet}
        packages={packages}
        selectedPackage={selectedPackage}
        setSelectedPackage={choice.selectPackage}
      />
    </View>
  );
}

const paymentOptionSelectorStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    list: { gap: spacing(12) },
    changePackage: { marginHorizontal: spacing(16), marginBottom: spacing(16) },
  });
