/*
 * Gives ReadState the same notice for an idle, a refused and a failed read of a risk report.
 */
import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';

const NOTICE = 'Risk Raporunuz şu anda görüntülenemiyor. Lütfen daha sonra tekrar deneyiniz.';

export function UnreadReport({ read }: { read: Read<unknown> }) {
  return <ReadState read={read} texts={{ idle: NOTICE, refused: NOTICE, failed: NOTICE }} />;
}
