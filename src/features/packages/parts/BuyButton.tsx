/*
 * Places the purchase button in the page footer and labels it by whether the user is logged in.
 */
import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

/** The foot of a package's page. A guest is asked to log in first. */
export function BuyButton(props: Pick<ButtonProps, 'onPress' | 'disabled'>) {
  const screen = useScreenPart();
  const { t } = useAppTranslation();
  // Only the label depends on this. The press handler is the caller's in both cases, so the caller
  // has to lead a guest to the login.
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);

  return (
    <PageFooter>
      <Button
        {...ElementIDs.button(screen, 'purchaseButton')}
        title={t(isAuthenticated ? 'common.buy.button' : 'common.login.button')}
        customStyle={props.disabled && styles.waiting}
        {...props}
      />
    </PageFooter>
  );
}

/**
 * Fades the button while the caller keeps it disabled.
 */
const styles = StyleSheet.create({ waiting: { opacity: 0.4 } });
