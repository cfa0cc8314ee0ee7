import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { PageFooter } from '@/components/PageFooter/PageFooter';

import { ProfilePage } from './ProfilePage';

interface FormPageProps {
  /** Stands above the message of a failed save. */
  intro?: ReactNode;
  button: ReactNode;
  children: ReactNode;
}

/** A page with a form, what went wrong when it was sent, and its button at the foot. */
export function FormPage({ intro, button, children }: FormPageProps) {
  return (
    <ProfilePage style={{ paddingBottom: 0 }}>
      {intro}
      <ErrorLine isSpaced />
      <View>{children}</View>
      <PageFooter variant="inline">{button}</PageFooter>
    </ProfilePage>
  );
}
