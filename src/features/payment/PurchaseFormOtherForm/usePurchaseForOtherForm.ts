/*
 * Runs the party form from the first edit to `onNext`. A company is looked up while its number is
 * typed, so submitting only uses what was found; a person is checked when the form is submitted.
 * Both paths then meet in the same-day check, which may ask the member first. Replies can arrive
 * late, so `entry` marks what was entered at the time, and a reply whose mark is outdated is
 * dropped.
 */
import { useEffect, useRef, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useFormHandler } from '@/components/Form/useFormHandler';
import { useBlur } from '@/components/screenHooks/useBlur';
import { useFocus } from '@/components/screenHooks/useFocus';
import { useLookup } from '@/components/screenHooks/useLookup';
import { useRead } from '@/components/screenHooks/useRead';
import { productIdOf, type ScreenVariant } from '@/features/reports/products';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { clearError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { formatBirthDate, formatPhoneNumberForBackend } from '../masks';
import { paymentService, readCheckedMember, readProfile } from '../paymentService';
import type { CheckMemberResult, PurchaseForOther } from '../paymentTypes';
import {
  DEFAULT_FORM_VALUES,
  otherPartySchema,
  TAX_NUMBER_LENGTH,
  type OtherPartyValues,
  type PartyType,
} from './otherPartyFields';
import { OTHER_PARTY_TEXTS } from './otherPartyTexts';
import { useCompanyLookup } from './useCompanyLookup';
import { useSameDayWarning } from './useSameDayWarning';

export interface PurchaseForOtherFormOptions {
  screenVariant: ScreenVariant;
  onNext: (params: { screenVariant: ScreenVariant; purchaseForOther: PurchaseForOther }) => void;
}

/**
 * Lets only a complete number through: nine digits give '' and ten give the number itself, so the
 * lookup is not asked about a partial one.
 */
const wholeTaxNumber = (text: string) => (text.length === TAX_NUMBER_LENGTH ? text : '');

function useOtherPartyForm(screenVariant: ScreenVariant, activeTab: PartyType) {
  const { t } = useAppTranslation();
  const profile = useRead(paymentService.endpoints.userProfileInfo, undefined, readProfile);
  const loginNumber = useAppSelector(state => state.auth.accountInfo.tckn);
  // Until the profile has arrived its member type is undefined, so the login number counts as the
  // member's own; only type 'T' lifts that rule.
  const own = {
    number: profile.value?.profileBean.memberType === 'T' ? undefined : loginNumber,
    message: t(OTHER_PARTY_TEXTS[screenVariant].ownNumber),
  };

  return useFormHandler<OtherPartyValues>({
    validationSchema: otherPartySchema(activeTab, own, t),
    defaultValues: DEFAULT_FORM_VALUES,
  });
}

export function usePurchaseForOtherForm({ screenVariant, onNext }: PurchaseForOtherFormOptions) {
  const store = useAppStore();
  const hasError = useAppSelector(state => Boolean(state.error.message));
  const [activeTab, setActiveTab] = useState<PartyType>('personal');
  const methods = useOtherPartyForm(screenVariant, activeTab);
  const productId = productIdOf(screenVariant, true);
  const taxNumber = useWatch({ control: methods.control, name: 'taxNumber', compute: wholeTaxNumber });
  // On the personal tab the lookup gets '', which makes it skip.
  const { lookup, noMembershipSheet } = useCompanyLookup(activeTab === 'corporate' ? taxNumber : '', productId);
  const personCheck = useLookup(paymentService.endpoints.checkMember, 'errorCode');
  const sameDay = useSameDayWarning(screenVariant, purchaseForOther => onNext({ screenVariant, purchaseForOther }));
  /** Counts the edits and the leavings: a reply to what was entered before one of them leads nowhere. */
  const entry = useRef(0);

  // Listens to the values outside rendering. The snapshot is kept as text so that contents are
  // compared: a notice with equal values neither outdates a running check nor clears the error.
  useEffect(() => {
    const outdate = () => entry.current++;
    let entered = JSON.stringify(methods.getValues());
    const stopListening = methods.subscribe({
      formState: { values: true },
      callback({ values }) {
        // Leaving a field is told as well.
        if (JSON.stringify(values) === entered) return;
        entered = JSON.stringify(values);
        outdate();
        if (store.getState().error.message) store.dispatch(clearError());
      },
    });
    // Unmounting counts as leaving, so a reply that is still on its way cannot navigate
    // afterwards.
    return () => {
      outdate();
      stopListening();
    };
  }, [methods, store]);
  useBlur(() => entry.current++);

  // The error is cleared here as well, because resetting a form that is already blank changes no
  // value and the listener above would return early.
  function startOver(tab: PartyType) {
    setActiveTab(tab);
    methods.reset(DEFAULT_FORM_VALUES);
    store.dispatch(clearError());
  }
  useFocus(() => startOver('personal'));

  function submit({ taxNumber: vkn, ...person }: OtherPartyValues) {
    // The mark is taken when submitting starts. If `entry` is 3 now and an edit makes it 4,
    // `isStillWanted` turns false for good, since the counter only grows. `goOn` asks it before
    // the same-day check, which asks again after its reply and after the pause for the keyboard.
    const submitted = entry.current;
    const isStillWanted = () => entry.current === submitted;
    const goOn = (formData: PurchaseForOther['formData'], checkMemberResult: CheckMemberResult) =>
      isStillWanted() &&
      sameDay.check({ type: activeTab, formData, isThirdPartyPurchase: true, checkMemberResult }, isStillWanted);

    if (activeTab === 'corporate') {
      // Pressing the button after a failed lookup is the way to try again. The submission itself
      // goes on only with a value at hand and when the submitted number is the one being watched.
      if (lookup.kind === 'failed') lookup.reload();
      return lookup.value && vkn === taxNumber && goOn({ taxNumber: vkn }, lookup.value);
    }
    const request = {
      tckn: person.tcIdentityNumber,
      productId,
      thirdPersonPhoneNo: formatPhoneNumberForBackend(person.phoneNumber),
      birthday: formatBirthDate(person.birthDate),
    };
    // Only the request uses the backend's formats; the party handed on keeps the texts as they
    // were entered, without the tax number.
    return personCheck.send(request, { onSuccess: reply => goOn(person, readCheckedMember(reply)) });
  }

  function handleContinuePress() {
    Keyboard.dismiss();
    return methods.handleSubmit(submit)();
  }

  return {
    activeTab,
    methods,
    company: lookup.value,
    isBlocked: hasError || personCheck.isSending || lookup.kind === 'loading',
    noMembershipSheet,
    sameDayWarning: sameDay.warning,
    handleTabChange: startOver,
    handleContinuePress,
  };
}
