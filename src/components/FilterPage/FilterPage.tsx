import { useLayoutEffect, type ReactNode } from 'react';
import { FormProvider, type FieldValues, type UseFormReturn } from 'react-hook-form';
import { View } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ErrorLine } from '../AlertMessage/ErrorLine';
import { Button } from '../Button/Button';
import type { ElementIdProps } from '../elementIds/elementIds';
import { uncoverAll } from '../inSight/sight';
import { PageFooter } from '../PageFooter/PageFooter';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { filterPageStyle } from './filterPageStyle';

interface FilterPageProps<Values extends FieldValues> {
  form: UseFormReturn<Values>;
  buttonTitle?: string;
  /** Tells of a failed check through the error section, which the page shows. */
  onApply: () => void;
  /** Without it, the link that removes the filters is not shown. */
  onClear?: () => void;
  ids: { filterButton: ElementIdProps; clearFilterButton?: ElementIdProps; clearFilterText?: ElementIdProps };
  children: ReactNode;
}

/** The body of a list's detailed filter, within a scrolling frame. */
export function FilterPage<Values extends FieldValues>(props: FilterPageProps<Values>) {
  const { form, buttonTitle, onApply, onClear, ids, children } = props;
  const styles = useThemedStyle(filterPageStyle);
  const { t } = useAppTranslation();
  const hasLink = Boolean(onClear);
  // Once the link has gone, the filter's button stands in its place.
  useLayoutEffect(() => (hasLink ? uncoverAll : undefined), [hasLink]);

  return (
    <FormProvider {...form}>
      <View style={styles.page}>
        <ErrorLine />
        <View style={styles.fields}>{children}</View>
        <PageFooter variant="inline">
          <Button {...ids.filterButton} title={buttonTitle ?? t('common.filter.button')} onPress={onApply} />
          {onClear && (
            <Button
              {...ids.clearFilterButton}
              titleIds={ids.clearFilterText}
              variant="text"
              underlined
              title={t('common.removefilters')}
              onPress={onClear}
            />
          )}
        </PageFooter>
      </View>
    </FormProvider>
  );
}

/** Fields under their heading. */
export function FilterSection({ title, children }: { title: string; children: ReactNode }) {
  const styles = useThemedStyle(filterPageStyle);

  return (
    <View style={styles.section}>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="md">
        {title}
      </Text>
      {children}
    </View>
  );
}
