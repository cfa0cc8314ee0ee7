import { View } from 'react-native';

import type { BankViewProps } from '../../../src/platform/bankView/bankViewTypes';

/** Loads nothing: a test plays the bank with `fireEvent(screen.getByTestId('bank-view'), 'forms', text)`. */
export const BankView = (props: BankViewProps) => <View testID="bank-view" {...props} />;
