import { ReadState } from '@/components/ReadState/ReadState';

const IDLE = { kind: 'idle', reload: () => {} } as const;

/** For a page that was opened without the cheque that it is about. */
export const NothingToShow = () => <ReadState read={IDLE} />;
