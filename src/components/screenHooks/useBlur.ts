import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs whenever another screen or tab takes the place of this one. */
export function useBlur(listener: () => void) {
  const navigation = useNavigation();
  const onBlur = useEffectEvent(listener);
  useEffect(() => navigation.addListener('blur', () => onBlur()), [navigation]);
}
