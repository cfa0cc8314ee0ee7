import { useState } from 'react';
import { ScrollView } from 'react-native';

import { Badge } from '@/components/Badge/Badge';
import { Button } from '@/components/Button/Button';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { DateRangeInput } from '@/components/DateRangeInput/DateRangeInput';
import { Form } from '@/components/Form/Form';
import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { Gap } from '@/components/Gap/Gap';
import { OTPInputGroup } from '@/components/OTPInputGroup/OTPInputGroup';
import { RadioButtonGroup } from '@/components/RadioButtonGroup/RadioButtonGroup';
import { Row } from '@/components/Row/Row';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import { useTheme } from '@/components/theme/useTheme';
import { yup } from '@/services/validators';

const digits = { keyboardType: 'numeric', format: 'formatTcknAndPassword' } as const;

const banks = ['Anadolu Katılım Bankası Anonim Şirketi Genel Müdürlüğü', 'Boğaziçi Bank', 'İç Ege Bankası'].map(
  (value, index) => ({ key: index + 1, value }),
);

const answers = [
  {
    key: 'didUse',
    value: 'Kredili ürün kullandım',
    subTitle: 'Kredi, kredi kartı ya da kredili mevduat hesabım oldu.',
  },
  { key: 'didNotUse', value: 'Hiç kullanmadım', subTitle: 'Bugüne kadar hiçbir bankada kredili ürünüm olmadı.' },
];

const fields: FormFieldDescriptor[] = [
  { name: 'tckn', label: 'T.C. Kimlik Numarası', maxLength: 11, ...digits },
  { name: 'password', label: 'Şifre', maxLength: 6, isSecureField: true, ...digits },
  { name: 'pin', maxLength: 6, isSecureField: true, hidden: true, ...digits },
  { name: 'phone', type: 'phoneNumber', label: 'common.cellphone' },
  { name: 'birthDate', type: 'date', isBirthDate: true, label: 'common.birthday' },
  { name: 'firstEight', type: 'cardDigits', label: 'common.cardfirstdigits' },
  { name: 'lastFour', type: 'cardDigits', label: 'common.cardlastdigits' },
  { name: 'bank', type: 'selectList', label: 'Finansal Kuruluş', options: banks, isSearchable: true },
  { name: 'consent', type: 'checkbox', label: 'Kişisel verilerimin işlenmesine ilişkin aydınlatma metnini okudum.' },
  { name: 'rent', label: 'Mevcut Kira Tutarı', format: 'lira', keyboardType: 'numeric' },
  { name: 'cheque', label: 'Çek Tutarı', format: 'currencyWithDecimal', keyboardType: 'decimal-pad' },
  { name: 'rate', label: 'Kira sözleşmenizde kararlaştırılan yıllık özel artış oranı', format: 'persentage' },
  { name: 'address', label: 'Adres', format: 'formatAddress', multiline: true },
  { name: 'question', label: 'Güvenlik Sorusu', value: 'İlkokul öğretmeninizin adı nedir?', editable: false },
  { name: 'buyer', type: 'readOnly', label: 'Ad Soyad', value: 'Ayşe Nur Demir' },
  { name: 'period', type: 'selectList', label: 'Kredi Türü', disabled: true },
  {
    name: 'debt',
    type: 'rangeInput',
    label: 'Toplam Borç',
    format: 'lira',
    fieldProp: {
      description: 'Toplam borcunuz belirlediğiniz tutara ulaştığında size haber veririz.',
      defaultRange: { val: '', range: '3' },
      rangeOptions: ['Altında', 'Eşit', 'Üzerinde'].map((value, index) => ({ key: String(index + 1), value })),
    },
  },
  { name: 'answer', type: 'radio', label: 'Kredi geçmişi', options: answers },
];

const required = yup.string().required('Bu alan zorunludur.');
const validationSchema = yup.object({
  ...Object.fromEntries(['tckn', 'password', 'pin', 'phone', 'firstEight', 'bank'].map(name => [name, required])),
  consent: yup.boolean().required().isTrue(),
  debt: yup.object({ val: required }),
});

export default function Inputs() {
  const { colors } = useTheme().theme;
  const methods = useFormHandler<Record<string, unknown>>({ validationSchema });
  const { control } = methods;
  const [code, setCode] = useState('');
  const [search, setSearch] = useState('');
  const [isSubmitted, setSubmitted] = useState(false);
  const submit = methods.handleSubmit(
    () => {},
    () => setSubmitted(true),
  );

  return (
    <ScrollView style={{ backgroundColor: colors.background }} contentContainerStyle={{ padding: 16 }}>
      <OTPInputGroup flow="Gallery" otpLength={6} otpVal={code} onOtpChange={setCode} showErrorOnSubmit={isSubmitted} />
      <Gap size={16} />
      <Form methods={methods} fields={fields} screen="Gallery">
        <Row gap={16} mb={16}>
          <DateRangeInput control={control} name="from" label="Başlangıç Tarihi" containerStyle={{ flex: 1 }} />
          <DateRangeInput
            control={control}
            name="to"
            label="Bitiş Tarihi"
            defaultValue="28/08/2026"
            containerStyle={{ flex: 1 }}
          />
        </Row>
        <RadioButtonGroup methods={methods} name="card" options={answers} radioCard />
        <Gap size={16} />
        <Checkbox
          control={control}
          name="notice"
          label="Başvuru Uyarısı"
          description="Adıma kredi başvurusu yapıldığında haber ver."
        />
      </Form>
      <Gap size={16} />
      <SearchInput testID="search" value={search} setValue={setSearch} placeholder="Ara" />
      <Row mt={16} mb={16}>
        <Badge label="En Avantajlı" />
      </Row>
      <Button testID="submit" title="Devam Et" onPress={() => void submit()} />
    </ScrollView>
  );
}
