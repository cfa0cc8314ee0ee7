import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Col } from '@/components/Col/Col';
import type { Read } from '@/components/screenHooks/useRead';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** Says why the `TextWall` below it is empty. That one's own button asks for the text again. */
export function UnreadAgreementLine({ text }: { text: Read<string> }) {
  const { t } = useAppTranslation();
  if (text.kind === 'ready' || text.kind === 'loading' || text.kind === 'idle') return null;

  return (
    <Col ph={16}>
      <AlertMessage
        visible
        showCloseButton={false}
        text={(text.kind === 'refused' && text.message) || t('read.failed')}
      />
    </Col>
  );
}
