/*
 * Holds the introduction slides in the order in which they are shown. The pager and the dots both
 * map over this list and the hook takes its last index from the length, so a slide added here
 * reaches all three.
 */
import type { ImageKey } from '@/components/Picture/Images';

export interface SlideContent {
  title: string;
  description: string;
  imageSource: ImageKey;
}

/**
 * Keys must differ, as React tells slides and dots apart by them.
 */
export const slides: (SlideContent & { key: string })[] = [
  {
    key: '1',
    title: 'Finansal Hayatınız Burada!',
    description:
      'Finansal verilerinizi tek bir yerden kolayca takip edebilirsiniz. Veltora, finansal hayatınızın her aşamasında size yol gösterir.',
    imageSource: 'intro1',
  },
  {
    key: '2',
    title: 'Kredi notunuzu öğrenin',
    description:
      'Finansal kararlarınızı gerçekleştirmeden önce Veltora Kredi Notu’nuzu öğrenin, geleceğinizi daha güçlü adımlarla planlayın.',
    imageSource: 'intro2',
  },
  {
    key: '3',
    title: 'Risk Raporu ile detaylı analiz',
    description:
      'Tüm finansal geçmişinizi Veltora Risk Raporu ile inceleyin, güçlü ve zayıf yönlerinizi keşfederek finansal hayatınızı bilinçli yönetin.',
    imageSource: 'intro3',
  },
];
