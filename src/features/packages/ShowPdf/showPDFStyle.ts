/*
 * Lets the page's container take all the height its parent leaves.
 */
import { StyleSheet } from 'react-native';

export const showPDFStyle = StyleSheet.create({ container: { flex: 1 } });
