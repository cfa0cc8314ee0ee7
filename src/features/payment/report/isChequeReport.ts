import type { ScreenVariant } from '@/features/reports/products';

/** These are bought in a stepper; the credit score and the risk report have a screen for each step. */
export const isChequeReport = (variant: ScreenVariant) => variant === 'checkReport' || variant === 'qrReport';
