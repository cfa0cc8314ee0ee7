/*
 * Shows the two result screens in turn. It starts with `GenericSuccess`, whose primary button
 * leads to `ResultScreen`; either button there leads back.
 */
import { useState } from 'react';

import { GenericSuccess } from '@/components/GenericSuccess/GenericSuccess';
import { ResultScreen } from '@/components/ResultScreen/ResultScreen';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';

const description = 'Fatura tercihleriniz güncellendi. Bundan sonraki faturalarınız yeni adresinize gönderilecek.';

export default function Results() {
  const [isSecond, setSecond] = useState(false);

  // The state hook stands above this early return, so it runs on each render whichever screen is
  // shown.
  if (isSecond) {
    const mainButton = { label: 'Profile Dön', onPress: () => setSecond(false) };
    // The label comes after the spread and replaces the first one, while `onPress` stays shared.
    const secondaryButton = { ...mainButton, label: 'Yeni İstisna Ekle' };
    return (
      <ScreenWrapper screenName="ResultScreen">
        <ResultScreen
          route={{ name: 'ResultScreen', params: { status: 'success', description, mainButton, secondaryButton } }}
        />
      </ScreenWrapper>
    );
  }

  const params = {
    showHeader: true,
    headerTitle: 'Fatura Tercihleri',
    title: 'common.transactioncomplated.title',
    description,
    primaryButton: { name: 'Devam', onPress: () => setSecond(true) },
    secondaryButton: { name: 'Ana Sayfaya Dön' },
  };
  return <GenericSuccess route={{ name: 'GenericSuccess', params }} />;
}
