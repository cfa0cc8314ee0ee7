/*
 * Draws the page that tells how an operation ended: an optional header, a picture, a title, a
 * description and up to two buttons. Everything comes from the route's parameters, and texts are
 * looked up as content keys before they are shown as they stand. Both buttons go through press,
 * and on a final page so does the system's Back. A delayed function from the parameters is started
 * when the page mounts.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { goBack, navigate } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Button } from '../Button/Button';
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Icon } from '../Icon/Icon';
import { PageFooter } from '../PageFooter/PageFooter';
import { RemoteSvg } from '../RemoteSvg/RemoteSvg';
import { useBackRule } from '../screenHooks/useBackRule';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import type { GenericSuccessButton, GenericSuccessParams } from './genericSuccessRoutes';
import { genericSuccessStyle } from './genericSuccessStyle';

/**
 * An onPress takes the place of the action, and its result is handed back to the caller. Without
 * one, a navigate that lacks a screenName does nothing.
 */
function press({ onPress, action, screenName }: GenericSuccessButton) {
  if (onPress) return onPress();
  if (action === 'navigate' && screenName) navigate(screenName);
  if (action === 'goBack') goBack();
  return undefined;
}

export function GenericSuccess({ route }: ScreenProps<'GenericSuccess'>) {
  // The page may be opened without parameters. It then shows the default icon and no buttons.
  const params: GenericSuccessParams = route.params ?? {};
  const {
    title = '',
    description = '',
    iconName = 'RoundedCheck',
    remoteSvgUrl,
    primaryButton,
    secondaryButton,
  } = params;
  const styles = useThemedStyle(genericSuccessStyle);
  const { c } = useAppTranslation();
  const screen = useScreenPart();
  // Falls back to the key itself when the content has no value for it, so a plain text can be
  // passed in place of a key.
  const textOf = (key = '') => c(key).value || key;

  const startDelayedFunc = useEffectEvent(() => {
    // The timer is not cleared when the page goes, so the function must not count on the page
    // still being there.
    if (params.delayedFunc?.func) setTimeout(params.delayedFunc.func, params.delayedFunc.timeOutSec);
  });
  // The empty list starts the timer once per mount. As an effect event, the function can read the
  // parameters without new ones starting a second timer.
  useEffect(() => startDelayedFunc(), []);

  // Stays undefined unless the page is final and has a primary button, and then no onBack is
  // given.
  const wayOut = params.isFinal ? primaryButton : undefined;
  useBackRule({ onBack: wayOut && (() => press(wayOut)) });

  return (
    <SafeAreaView style={styles.screen}>
      {params.showHeader && (
        <View style={styles.header}>
          <Text font="SpaceGroteskSemiBold" variant="lg" numberOfLines={1}>
            {params.headerTitle}
          </Text>
        </View>
      )}
      <ScrollView bounces={false} contentContainerStyle={styles.outcome}>
        {remoteSvgUrl ? (
          <RemoteSvg uri={storageUri(remoteSvgUrl)} width={80} height={80} />
        ) : (
          <Icon name={iconName} size={80} color={iconName === 'redCircleError' ? undefined : 'malachite'} />
        )}
        <Text role="heading" style={styles.title} {...ElementIDs.text(screen, 'GenericSuccessTitle')}>
          {textOf(title)}
        </Text>
        <Text style={styles.description} {...ElementIDs.text(screen, 'GenericSuccessDescription')}>
          {c(description).desc || description}
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <PageFooter variant="inline">
          {primaryButton && (
            <Button
              title={textOf(primaryButton.name)}
              onPress={() => press(primaryButton)}
              {...ElementIDs.text(screen, 'GenericSuccessPrimaryButton')}
            />
          )}
          {secondaryButton && (
            <Button
              variant="text"
              underlined
              title={textOf(secondaryButton.name)}
              onPress={() => press(secondaryButton)}
              {...ElementIDs.text(screen, 'GenericSuccessSecondaryButton')}
            />
          )}
        </PageFooter>
      </View>
    </SafeAreaView>
  );
}
