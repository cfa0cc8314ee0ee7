import { ReadState, type ReadStateProps } from '@/components/ReadState/ReadState';
import { handleIsAuthNavigation } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface UnreadReportProps extends Pick<ReadStateProps, 'read' | 'texts'> {
  /** The product type under which the history keeps such reports. */
  urunTipi: number;
}

/** Stands in the place of a report. A link or a reload may have named none: then the past ones are a press away. */
export function UnreadReport({ read, texts, urunTipi }: UnreadReportProps) {
  const { t } = useAppTranslation();

  return (
    <ReadState
      read={read}
      texts={{ idle: 'Hangi raporu görmek istediğinizi geçmiş raporlarınızdan seçebilirsiniz.', ...texts }}
      choice={{
        title: t('operations.pastReports'),
        onPress: () => handleIsAuthNavigation(ScreenNames.PastReports, { urunTipi }),
      }}
    />
  );
}
