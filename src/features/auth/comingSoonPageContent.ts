import type { GenericSuccessParams } from '@/components/GenericSuccess/genericSuccessRoutes';
import { goBack } from '@/navigation/navigationService';

/** The result page of a feature that is not available yet. */
export const comingSoonPageContent = (headerTitle = ''): GenericSuccessParams => ({
  showHeader: true,
  headerTitle,
  title: 'Çok Yakında!',
  description: 'Geliştirme sürecimiz devam etmektedir.',
  iconName: 'comingSoon',
  primaryButton: { name: 'Geri Dön', onPress: goBack },
});
