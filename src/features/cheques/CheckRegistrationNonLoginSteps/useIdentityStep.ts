/*
 * Runs the step in which a visitor tells who they are, as a person or as a company. Continue
 * validates the form of the active tab, builds an identity from its values, begins a visit with it
 * and sends it to the server. The reply goes to the store first and then either opens the member
 * sheet or moves the flow on through `onIdentified`, which `continueWithoutLogin` calls as well.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useLookup } from '@/components/screenHooks/useLookup';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { setBankServiceInputId, setGsmData } from '@/store/authSection';
import { setDeepLink } from '@/store/deepLinkSection';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import type { NewUserResponse, NonRegisteredUserInfo } from '../chequeTypes';
import { kkckService } from '../kkckService';
import {
  DEFAULT_FORM_VALUES,
  identityOfCompany,
  identityOfPerson,
  kkckCorporateValidationSchema,
  kkckValidationSchema,
  type CompanyValues,
  type PersonValues,
} from './identityForms';
import { beginVisit } from './visit';

/** Lives with the flow, so that the forms keep their entries when the visitor comes back from a later step. */
export function useIdentityStep(onIdentified: () => void) {
  const store = useAppStore();
  const { dispatch } = store;
  const newUser = useLookup(kkckService.endpoints.newUser);
  const memberSheet = useSheet();
  const [activeTab, setActiveTab] = useState(0);
  const [isExistMember, setIsExistMember] = useState(false);
  const isCompany = activeTab !== 0;

  const personForm = useFormHandler<PersonValues>({
    validationSchema: kkckValidationSchema,
    defaultValues: DEFAULT_FORM_VALUES.personal,
  });
  const companyForm = useFormHandler<CompanyValues>({
    validationSchema: kkckCorporateValidationSchema,
    defaultValues: DEFAULT_FORM_VALUES.corporate,
  });

  function emptyForms() {
    personForm.reset();
    companyForm.reset();
  }

  function takeReply(reply: NewUserResponse) {
    // `Number(undefined)` is NaN, so a reply without an id stores 0.
    dispatch(setBankServiceInputId(Number(reply.bankServiceInputId) || 0));
    dispatch(setGsmData({ isGsmVerified: reply.gsmVerified === true, currentPhoneNumber: '' }));
    // A company counts as a member only if the reply also says `subMember`: on tab 1,
    // `isExistMember` true with `subMember` absent gives false, and the flow goes on without the
    // sheet.
    const isMember = reply.isExistMember === true && (!isCompany || reply.subMember === true);
    setIsExistMember(isMember);
    return isMember ? memberSheet.open() : onIdentified();
  }

  function identify(identity: NonRegisteredUserInfo) {
    // Must come before the request: it ends any earlier visit and dispatches `forgetVisitor`,
    // which after the reply would act on the values that the reply has just stored.
    beginVisit(store, identity);
    return newUser.send(identity, { onSuccess: takeReply });
  }

  return {
    activeTab,
    isCompany,
    isExistMember,
    personForm,
    companyForm,
    memberSheet,
    emptyForms,
    cancel: newUser.cancel,
    continueWithoutLogin: onIdentified,
    handleTabChange(index: number) {
      dispatch(clearError());
      emptyForms();
      setActiveTab(index);
    },
    handleContinuePress() {
      Keyboard.dismiss();
      dispatch(clearError());
      return isCompany
        ? companyForm.handleSubmit(values => identify(identityOfCompany(values)))()
        : personForm.handleSubmit(values => identify(identityOfPerson(values)))();
    },
    logIn() {
      dispatch(setDeepLink({ path: 'check-registration-selection', params: {} }));
      navigate(ScreenNames.Login, { initialTab: activeTab });
    },
  };
}
