/** What families put aside each month, to tap instead of typing. */
export const depositPrices = ['500.000', '750.000', '1.000.000', '1.250.000'];
