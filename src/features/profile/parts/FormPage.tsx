import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { useResponsive } from '@/components/theme/useResponsive';
import { useAppSelector } from '@/store/hooks';

import { ProfilePage } from './ProfilePage';

interface FormPageProps {
  /** Stands above the message of a failed save. */
  intro?: ReactNode;
  button: ReactNode;
  children: ReactNode;
}

/** A page with a form, what went wrong when it was sent, and its button at the foot. */
export function FormPage({ intro, button, children }: FormPageProps) {
  const { spacing } = useResponsive();
  const hasError = useAppSelector(state => Boolean(state.error.message));

  return (
    <ProfilePage style={{ paddingBottom: 0 }}>
      {intro}
      {hasError && (
        // The banner brings a gap of its own.
        <View style={{ marginTop: -spacing(16) }}>
          <ErrorLine />
        </View>
      )}
      <View>{children}</View>
      <PageFooter variant="inline">{button}</PageFooter>
    </ProfilePage>
  );
}
