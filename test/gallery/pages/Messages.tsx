import { ScrollView } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Col } from '@/components/Col/Col';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { InfoDialog } from '@/components/InfoDialog/InfoDialog';
import { PasswordCriteriaItem } from '@/components/PasswordCriteriaItem/PasswordCriteriaItem';
import { SummaryField } from '@/components/SummaryField/SummaryField';
import { Timer } from '@/components/Timer/Timer';

const LONG_TEXT = 'Girdiğiniz bilgiler kayıtlarımızla eşleşmedi. Lütfen bilgilerinizi kontrol ederek tekrar deneyiniz.';
const CRITERIA = [
  { id: 2, text: 'Şifreniz 6 rakamdan oluşmalıdır.', status: true },
  { id: 3, text: 'Şifreniz ardışık ya da birbirini tekrar eden rakamlar içermemelidir.', status: false },
];

export default function Messages() {
  return (
    <ScrollView>
      <Col pv={16}>
        <InfoBox
          iconName="warning"
          title="Giriş Başarısız"
          subTitle={LONG_TEXT}
          buttonTitle="Tekrar Dene"
          textButtonTitle="Şifremi Unuttum"
        />
      </Col>
      <Col ph={24} gap={8}>
        <AlertMessage visible textTitle="İşlem tamamlanamadı" text={LONG_TEXT} />
        <InfoDialog visible text="Çekinizin vadesine 3 gün kaldı." />
        <PasswordCriteriaItem criteriaList={CRITERIA} />
        <Timer flow="Otp" />
        <SummaryField label="Çek Tutarı" value="125.000,00 ₺" />
        <SummaryField label="Keşideci" isLast />
      </Col>
    </ScrollView>
  );
}
