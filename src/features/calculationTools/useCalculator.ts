/*
 * Gives a calculator form its limits, its error sheet and a way to send a request. `send` runs the
 * calculation, and its outcome takes one of two paths: an accepted reply is stored and the result
 * screen opened, while a failure opens the sheet. The store carries the kind and the reply over to
 * the result screen.
 */
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFocus } from '@/components/screenHooks/useFocus';
import { useLookup } from '@/components/screenHooks/useLookup';
import { useRead } from '@/components/screenHooks/useRead';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted, isRefusal, readRefusal } from '@/services/api/envelope';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import { setCalculationResult, setCalculationToolType, setCreditCardDetails } from './calculationToolsSection';
import { calculationToolsService, readCalculationItems } from './calculationToolsService';
import type { CalculationRequest, CalculationResponse } from './calculationTypes';
import { CALCULATOR_TYPES, type CalculatorType } from './calculatorTypes';

const { calculate, fetchItems } = calculationToolsService.endpoints;

/**
 * The service's message is the title when the reply has one, and fixed texts fill in for whatever
 * is missing.
 */
const explainRefusal = (reply: CalculationResponse) => ({
  title: reply.hataMesaji || reply.errorMessage ? readRefusal(reply).message : 'Eksik veya hatalı bilgi',
  subTitle: reply.hataEkAciklama || 'Girdiğiniz bilgileri kontrol edip tekrar deneyin.',
});

/** What the four forms share: the limits of their kind, and the way from their figures to the result. */
export function useCalculator(kind: CalculatorType) {
  const dispatch = useAppDispatch();
  const { t } = useAppTranslation();
  const limits = useRead(fetchItems, { hesaplamaTipi: kind }, readCalculationItems, { cached: true });
  const calculation = useLookup(calculate, isAccepted);
  const errorSheet = useSheet<{ title: string; subTitle: string }>();

  // The result is drawn by the stored kind, and a link opens a form without having stored it.
  useFocus(() => dispatch(setCalculationToolType(kind)));

  // Everything is stored before navigating, so that the result screen finds it on its first
  // render.
  function showResult(request: CalculationRequest, reply: CalculationResponse) {
    // For the minimum payment of a credit card, the request's own figures are stored as well as
    // the reply.
    if (request.islemTipi === CALCULATOR_TYPES.CREDIT_CARD_MIN_PAYMENT) dispatch(setCreditCardDetails(request.deger));
    dispatch(setCalculationResult(reply));
    navigate(ScreenNames.CalculationResult);
  }

  function send(request: CalculationRequest) {
    Keyboard.dismiss();
    return calculation.send(request, {
      onSuccess: reply => showResult(request, reply),
      // A refusal is explained from its reply. Any other failure, with or without a reply, gets
      // the general title and the message that came with it.
      onFailure: ({ reply, message }) =>
        errorSheet.open(
          reply && isRefusal(reply) ? explainRefusal(reply) : { title: t('calculation.failed'), subTitle: message },
        ),
    });
  }

  return { limits, errorSheet, send, isSending: calculation.isSending };
}

export type Calculator = ReturnType<typeof useCalculator>;
