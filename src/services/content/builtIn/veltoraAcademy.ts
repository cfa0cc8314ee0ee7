import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const veltoraAcademy: BuiltInItem[] = [
  ['veltoraacademy.title', 'Veltora Akademi', 'Veltora Academy'],
  ['veltoraacademy.contents.title', 'İçerikler', 'Contents'],
];
