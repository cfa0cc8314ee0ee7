import { useFormContext, useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { DateRangeInput } from '../DateRangeInput/DateRangeInput';
import { useThemedStyle } from '../theme/useThemedStyle';
import { filterPageStyle } from './filterPageStyle';

/** "DD/MM/YYYY", or as much of it as has been typed. */
export interface DateRangeValues {
  minDate: string;
  maxDate: string;
}

/** The first and the last day of a filter, from `earliest` up to today. */
export function DateRangeFields({ earliest = '01/01/1900' }: { earliest?: string }) {
  const styles = useThemedStyle(filterPageStyle);
  const { t } = useAppTranslation();
  const { control } = useFormContext<DateRangeValues>();
  const [start, end] = useWatch({ control, name: ['minDate', 'maxDate'] });
  const shared = { control, minDate: earliest, maxDate: dayjs().format('DD/MM/YYYY'), containerStyle: styles.half };

  return (
    <View style={styles.pair}>
      <DateRangeInput {...shared} name="minDate" label={t('common.startdate')} value={start} />
      <DateRangeInput {...shared} name="maxDate" label={t('common.enddate')} value={end} />
    </View>
  );
}
