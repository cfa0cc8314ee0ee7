/*
 * Shows the e-mail address as a button, a form error under it and then a line on its verification.
 * The component reads nothing itself: the caller hands in `verification`, and its `kind` decides
 * between the coloured hint and the state of the read.
 */
import { StyleSheet, View } from 'react-native';

import { FormErrorMessage } from '@/components/FormErrorMessage/FormErrorMessage';
import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ContactField } from './ContactField';
import { FormHint } from './FormHint';

interface EmailFieldProps {
  label: string;
  email: string;
  /** From `useUserActivate`, or what stands in its place while the address itself is not known. */
  verification: Read<unknown>;
  errorMessage?: string;
}

/** The member's address and whether it is verified. It leads to the page that changes it. */
export function EmailField({ label, email, verification, errorMessage }: EmailFieldProps) {
  const { t } = useAppTranslation();
  // The value's type is unknown, so anything but `true` counts as unverified. A press before the
  // value has come therefore hands `false` to the next page.
  const isEmailVerified = verification.value === true;
  const open = () => navigate(ScreenNames.VerifyEmail, { email, isEmailVerified });

  return (
    <View>
      <ContactField name="email" label={label} value={email} onPress={open} />
      <FormErrorMessage message={errorMessage} uniqueId="email" />
      <View style={styles.state}>
        {verification.kind === 'ready' ? (
          <FormHint
            variant={isEmailVerified ? 'success' : 'error'}
            text={t(isEmailVerified ? 'common.verifiedemail' : 'common.unverifiedemail')}
          />
        ) : (
          <ReadState read={verification} texts={{ failed: t('profile.emailstate.failed') }} compact />
        )}
      </View>
    </View>
  );
}

/**
 * The hint's icon is 24 high; reserving that height keeps the content below from jumping when a
 * lower read state gives way to the hint.
 */
const styles = StyleSheet.create({ state: { minHeight: 24, marginTop: 8 } });
