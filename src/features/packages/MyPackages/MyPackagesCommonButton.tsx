/*
 * Maps a kind of action to a fixed look and translated title, so that callers choose the action
 * and pass only the remaining button props, such as onPress and ids.
 */
import { Button, type ButtonProps } from '@/components/Button/Button';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

const KINDS = {
  packageTransactions: { variant: 'filled', titleKey: 'mypackages.packageoperations.button' },
  renewPackage: { variant: 'outline', titleKey: 'mypackages.renewpackages.button' },
  getReport: { variant: 'outline', titleKey: 'mypackages.getreport.button' },
} as const;

/**
 * Title, variant and size are left out because the component sets them itself; since the props are
 * spread last, they would otherwise override its choices.
 */
interface MyPackagesCommonButtonProps extends Omit<ButtonProps, 'title' | 'variant' | 'size'> {
  kind: keyof typeof KINDS;
}

/** The button at the foot of an owned package's card. */
export function MyPackagesCommonButton({ kind, ...props }: MyPackagesCommonButtonProps) {
  const { t } = useAppTranslation();
  const { variant, titleKey } = KINDS[kind];
  return <Button size="md" variant={variant} title={t(titleKey)} {...props} />;
}
