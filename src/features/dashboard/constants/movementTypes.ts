const PRODUCTS = ['KREDI_KARTI', 'EK_KART', 'EK_HESAP', 'TAKSITLI_KREDI', 'KONUT_KREDISI', 'TICARI_KREDI'];

const ofEveryProduct = (event: string) => PRODUCTS.map(product => `${product}_${event}`);

/** The codes of financial movements, grouped by the icon that they share. */
export const MOVEMENT_TYPE_ICONS = {
  APPEAL_TYPES: ofEveryProduct('BASVURU'),
  REOPEN_TYPES: ofEveryProduct('ACILIS'),
  CLOSE_TYPES: ofEveryProduct('KAPANIS'),
  ALARM_TYPES: ofEveryProduct('GECIKME'),
  FOLLOWUP_TYPES: ofEveryProduct('TAKIP'),
  // An additional card has no debt of its own, and here the server spells the mortgage differently.
  DEBT_TYPES: ['KREDI_KARTI_BORC', 'EK_HESAP_BORC', 'TAKSITLI_KREDI_BORC', 'KONUT_KREDI_BORC', 'TICARI_KREDI_BORC'],
};
