import { log } from '@/platform/log/log';
import { shareLink, sharePdf } from '@/platform/share/shareFile';
import type { SharedLink } from '@/platform/share/shareTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { fixedID } from '../elementIds/elementIds';
import { Icon } from '../Icon/Icon';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';

interface ShareButtonProps {
  /** "pdf" shares the document in `data`; anything else the link in `shareOptions`. */
  type?: string;
  /** Base64. */
  data?: string | null;
  fileName?: string;
  title?: string;
  shareOptions?: Partial<SharedLink>;
  screen: string;
  /** Fetches the document when there is no `data` yet. Without one nothing is shared. */
  onBeforeShare?: () => Promise<string | undefined>;
  isLoading?: boolean;
}

// Padding, taken back by the margin, enlarges the touch area in a browser too.
const TOUCH_AREA = { padding: 10, margin: -10 };

/** Names are built from the server's texts, and must not lead out of the cache folder. */
const withoutFolders = (fileName: string) => fileName.replace(/[/\\%]/g, '-');

function share({ type, data, fileName, title = '  Veltora Risk Raporu', shareOptions = {} }: ShareButtonProps) {
  if (type !== 'pdf') {
    const link = { ...shareOptions, url: shareOptions.url ?? '', title: shareOptions.title || '  Veltora' };
    shareLink(link).catch(error => log.error(String(error)));
  } else if (data) {
    const pdf = {
      base64: data,
      fileName: withoutFolders(fileName || 'Veltora.pdf'),
      title,
      subject: shareOptions.subject,
    };
    sharePdf(pdf).catch(error => log.error(`Hata oluştu: ${JSON.stringify(error)}`));
  }
}

export function ShareButton(props: ShareButtonProps) {
  const { screen, data, onBeforeShare, isLoading } = props;
  const { t } = useAppTranslation();
  const press = async () => share(data || !onBeforeShare ? props : { ...props, data: await onBeforeShare() });

  return (
    <TouchableOpacity
      {...fixedID(`${screen}_share_button`)}
      aria-label={t('share.label')}
      style={TOUCH_AREA}
      disabled={isLoading}
      onPress={press}
    >
      <Icon name="share" size={24} />
    </TouchableOpacity>
  );
}
