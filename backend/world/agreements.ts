/*
 * Holds the agreement texts as functions that build HTML on demand, and gives members their list
 * of approvals. A caller picks a text by type and may pass a package code, which soldUnder turns
 * into a product name and price for the two purchase texts. The page helper numbers and joins the
 * sections. The default approvals are registered through addMemberPart when the module loads.
 */
import { formatExactLiras } from '@/services/format';

import { CATALOGUE } from './catalogue';
import { addMemberPart } from './parts';
import { SINGLE_REPORTS } from './prices';

/**
 * Merges the field into Member from here, so that this module owns both its type and its starting
 * value.
 */
declare module './members' {
  interface Member {
    /** When each version of the membership agreement was approved, oldest first. */
    membershipApprovals: Date[];
  }
}

// Months count from 0 in Date, so the fixed approval is 5 February 2021 at 10:24 local time.
// Applicants get the moment of their creation instead. The array is new at each call, because
// approving an agreement pushes into it.
addMemberPart(({ kind }) => ({
  membershipApprovals: [kind === 'applicant' ? new Date() : new Date(2021, 1, 5, 10, 24)],
}));

/**
 * Sections are numbered in the order in which they are written: Taraflar and Konu become headings
 * 1 and 2. This relies on the headings being words, since an object puts keys that look like whole
 * numbers first, whatever their place.
 */
const page = (sections: Record<string, string>) =>
  Object.entries(sections)
    .map(([heading, text], index) => `<h3>${index + 1}. ${heading}</h3><p>${text}</p>`)
    .join('');

/**
 * Looks the code up among both the single reports and the catalogue offers, whose fields have
 * different names, and brings either to a name and a price.
 */
function soldUnder(packageCode?: string) {
  const report = Object.values(SINGLE_REPORTS).find(it => it?.packageCode === packageCode);
  const offer = CATALOGUE.find(({ paketKodu }) => paketKodu === packageCode);
  // The catalogue wins if a code stands in both places.
  const sold = offer ? { name: offer.paketAdi, price: offer.paketFiyati } : report;
  // The price goes into the text as tax included. When nothing is found, a neutral phrase for the
  // chosen product keeps the sentence whole.
  return sold ? `${sold.name} (vergiler dahil ${formatExactLiras(sold.price)})` : 'seçilen ürün';
}

/**
 * Shared by the two purchase texts, so that both state the same terms of withdrawal; an edit here
 * changes both.
 */
const WITHDRAWAL =
  'Rapor, ödemenin ardından elektronik ortamda anında üretildiği için üretilmiş bir raporda cayma hakkı kullanılamaz. Teknik bir nedenle üretilemeyen raporun bedeli aynı ödeme yöntemiyle iade edilir.';

/** Sample texts, by `agreementType`. */
export const AGREEMENTS: Partial<Record<string, (packageCode?: string) => string>> = {
  // The sales contract for a purchase. The product's name and price are worked out at each call,
  // so the text follows the catalogue.
  1: packageCode =>
    page({
      Taraflar: 'Bu sözleşme, Veltora hizmetini sunan Zorvast ile hizmeti satın alan üye arasında kurulur.',
      Konu: `Sözleşmenin konusu, ${soldUnder(packageCode)} hizmetinin üyeye elektronik ortamda sunulmasıdır.`,
      Ödeme:
        'Bedel, üyenin seçimine göre Veltora bakiyesinden ya da banka veya kredi kartından tahsil edilir. Kart bilgileri saklanmaz.',
      'Raporun İçeriği':
        'Rapor, bankaların ve finans kuruluşlarının bildirdiği verilerle hazırlanır ve üretildiği andaki durumu gösterir. Kredi kararı yalnızca ilgili kuruluşa aittir.',
      'Üyenin Yükümlülükleri':
        'Üye, verdiği bilgilerin doğru olduğunu, şifresini kimseyle paylaşmayacağını ve raporu hukuka uygun amaçlarla kullanacağını kabul eder.',
      'Cayma Hakkı': WITHDRAWAL,
      Yürürlük: 'Sözleşme, üyenin elektronik ortamda onay vermesiyle yürürlüğe girer.',
    }),
  // The information given before a purchase. It passes the same code to soldUnder as the contract
  // does, which keeps the name and price equal in both.
  2: packageCode =>
    page({
      'Hizmeti Sunan': 'Veltora hizmetleri Zorvast tarafından sunulur.',
      'Hizmet ve Bedeli': `Satın almak üzere olduğunuz hizmet: ${soldUnder(packageCode)}. Başka bir ücret alınmaz.`,
      Teslim:
        'Raporunuz ödemenin hemen ardından üretilir. Uygulamada görüntüleyebilir, PDF olarak saklayabilir ve paylaşabilirsiniz.',
      'Cayma Hakkı': WITHDRAWAL,
      'Kişisel Veriler': 'Verileriniz yalnızca raporun üretilmesi ve faturalandırılması için işlenir.',
      Başvurular: 'Soru ve şikâyetlerinizi uygulamadaki Yardım ve İletişim bölümünden iletebilirsiniz.',
    }),
  // How personal data are processed for membership and reports. No product is named, so a package
  // code passed by the caller is ignored.
  3: () =>
    page({
      'Veri Sorumlusu':
        'Kişisel verileriniz, Veltora hizmetini sunan Zorvast tarafından veri sorumlusu sıfatıyla işlenir.',
      'İşlenen Veriler':
        'Kimlik numaranız, doğum tarihiniz, telefon numaranız ve e-posta adresiniz ile bankaların hakkınızda bildirdiği kredi ve ödeme bilgileri işlenir.',
      'İşleme Amaçları':
        'Veriler; kimliğinizin doğrulanması, üyeliğinizin kurulması, raporlarınızın hazırlanması ve hesabınızın güvenliğinin sağlanması için kullanılır.',
      Aktarım: 'Verileriniz, onayınız olmadan yalnızca kanunen yetkili kurumlarla paylaşılır.',
      'Saklama Süresi': 'Veriler, üyeliğiniz boyunca ve ardından mevzuatın öngördüğü süre kadar saklanır.',
      Haklarınız:
        'Verileriniz hakkında bilgi isteyebilir, düzeltilmesini veya silinmesini Yardım ve İletişim bölümünden talep edebilirsiniz.',
    }),
  // The data notice for registering cheques. The order of the entries does not matter, because
  // texts are looked up by type.
  6: () =>
    page({
      'Veri Sorumlusu': 'Çek Kayıt Sistemi’ne girdiğiniz veriler, veri sorumlusu sıfatıyla Zorvast tarafından işlenir.',
      'İşlenen Veriler':
        'Kimlik ve iletişim bilgileriniz ile kaydettiğiniz çekin numarası, tutarı, döviz cinsi, vadesi ve keşidecisi işlenir.',
      'İşleme Amaçları':
        'Veriler; kimliğinizin doğrulanması, çek kaydının tutulması ve keşidecinin ileri vadeli çeklerinin raporlanması için kullanılır.',
      Aktarım: 'Keşideci, kendi çekini kimin kaydettiğini görebilir. Çek raporlarında adınız yer almaz.',
      Haklarınız:
        'Verileriniz hakkında bilgi isteyebilir, düzeltilmesini veya silinmesini Yardım ve İletişim bölümünden talep edebilirsiniz.',
    }),
  // The membership agreement itself, which names no single product or price.
  4: () =>
    page({
      Taraflar: 'Bu sözleşme, Veltora hizmetlerini sunan Zorvast ile üye arasında kurulur.',
      Konu: 'Sözleşme, üyenin kredi notunu, raporlarını ve finansal bilgilerini Veltora üzerinden görüntülemesinin koşullarını düzenler.',
      Üyelik:
        'Üyelik ücretsiz ve kişiye özeldir; başkasına devredilemez. Ücretli ürünlerin bedeli satın almadan önce gösterilir.',
      Güvenlik:
        'Üye, şifresini ve tek kullanımlık kodlarını kimseyle paylaşmaz; başkasının eline geçtiğini düşündüğünde gecikmeden bildirir.',
      'Bilgilerin Kaynağı':
        'Raporlardaki bilgiler bankalar ve finans kuruluşları tarafından bildirilir. Hatalı bir kaydın düzeltilmesi için bildiren kuruluşa başvurulur.',
      'Kişisel Veriler':
        'Üyenin verileri yalnızca hizmetin sunulması için işlenir; raporları onayı olmadan paylaşılmaz.',
      Değişiklikler: 'Sözleşmedeki değişiklikler, ilk girişte üyenin onayına sunulur.',
      'Sona Erme': 'Üye, üyeliğini dilediği zaman Müşteri İletişim Merkezi aracılığıyla sona erdirebilir.',
    }),
};
