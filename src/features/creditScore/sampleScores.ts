// What the product pages draw in place of a member's own scores: the last six months, the current month last.

export const CREDIT_SCORES = [1850, 1500, 1350, 1400, 1427, 1900];

export const RISK_REPORT_SCORES = [1900, 1500, 1400, 1550, 1427, 1900];
