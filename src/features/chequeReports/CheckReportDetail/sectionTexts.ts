/** These names of elements look like CMS keys, and are none. */
const named = (name: string) => `financialreports.${name}`;

/**
 * First in the names of four sections: drawnAmounts, periods, open and postDated. It therefore
 * does not tell these apart, and a change here renames all four at once; where there is a second
 * name, that one is the section's own, while periods has no other. It comes out as
 * 'financialreports.kesideedilencektutari', since named only puts the prefix in front. The
 * sections differ in shape: banks has just a title, and none is given for four of them. Because of
 * the closing "as const", each key keeps its own exact type, so code that handles any section must
 * allow for a missing description, none or names.
 */
const SHARED_TITLE = named('kesideedilencektutari');

/** The fixed words of the cheque report's tables, and the names of their elements. */
export const SECTION_TEXTS = {
  presented: { title: 'İbraz Edilen Çekler', names: [named('ibrazedilencekler')] },
  drawnAmounts: {
    title: 'Keşide Edilen Çek Tutarları',
    description:
      'Bu tabloda, düzenlenerek imzalanmış, dolaşıma sunulmuş ve bankaya ibraz edilmiş çeklerin yıllık bazda en düşük, en yüksek ve ortalama bilgileri gösterilmektedir.',
    none: 'Keşide edilen çek bilgisi bulunamamıştır.',
    names: [SHARED_TITLE, named('kesideedilencektutariDesc')],
  },
  periods: { title: 'Çek Bilgilerinin Özeti', none: 'Kayıt bulunamadı.', names: [SHARED_TITLE] },
  open: {
    title: 'Açık Çek Bilgisi',
    description:
      'Bu tabloda, henüz hiç yazılmamış (düzenlenerek imzalanmış) ve dolaşıma sunulmuş çekler ile dolaşımda olup bankaya ibraz edilmiş çeklerin bilgileri gösterilmektedir.',
    names: [SHARED_TITLE, named('acikcekbilgisi')],
  },
  postDated: {
    title: 'İleri Vadeli Çekler',
    description: 'Bu tabloda, dolaşımda olup ödeme verisi henüz gelmemiş olan çek bilgileri gösterilmektedir.',
    names: [SHARED_TITLE, named('ilerivadelicek')],
  },
  banks: { title: 'Çek Hesabı Olan Bankalar' },
  backWritten: {
    title: 'Arkası Yazılan Çekler',
    description:
      'Bu, tabloda; keşide edilmiş olan ancak ödenmediği için banka tarafından üzerine ilgili ibare konulan çekler gösterilmektedir.',
    none: 'Arkası yazılan çek bilgisi bulunamamıştır.',
    names: ['Arkası Yazılan Çekler', named('arkasiyazilancek')],
  },
  precautionary: {
    title: 'İhtiyati Tedbirli Çekler',
    description:
      'Bu, tabloda; mahkemelerce ihtiyati tedbir kararı konulmuş, kaldırılmış, iptal edilmiş çekler gösterilmektedir.',
    none: 'Bankalarca bu tüzel kişiye ilişkin olarak rapor tarihi itibarıyla herhangi bir ihtiyati tedbirli çek bilgisi bildirilmemiştir.',
    names: ['İhtiyati Tedbirli Çekler', named('ihtiyaditedbirli')],
  },
} as const;
