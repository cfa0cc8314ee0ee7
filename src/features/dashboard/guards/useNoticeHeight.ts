import { useResponsive } from '@/components/theme/useResponsive';

/** A share of the window; on a low window more, so that a notice `needed` design points high keeps its button clear. */
export function useNoticeHeight({ share, needed }: { share: number; needed: number }) {
  const { height, spacing } = useResponsive();
  return Math.max(height * share, spacing(needed));
}
