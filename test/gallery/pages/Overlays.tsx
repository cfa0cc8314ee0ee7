import { Button } from '@/components/Button/Button';
import { Col } from '@/components/Col/Col';
import { GradientContainer } from '@/components/GradientContainer/GradientContainer';
import { Logo } from '@/components/Logo/Logo';
import { Row } from '@/components/Row/Row';
import { ShareButton } from '@/components/ShareButton/ShareButton';
import { Stepper } from '@/components/Stepper/Stepper';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { showToast, type ToastType } from '@/components/Toast/showToast';
import { showAlert } from '@/platform/alert/alert';
import { setLoading } from '@/store/authSection';
import { useAppDispatch } from '@/store/hooks';

const TOASTS: Record<ToastType, string> = {
  success: 'İşleminiz Tamamlandı',
  custom: 'Tanımlı istisna silindi',
  info: 'Raporunuz hazırlanıyor',
  error:
    'İşleminizi şu anda gerçekleştiremiyoruz. Lütfen internet bağlantınızı kontrol ederek daha sonra tekrar deneyiniz.',
};

const askForAnswer = () =>
  showAlert({
    title: 'Güvenlik Uyarısı',
    message: 'Cihazınızda güvenliğinizi tehlikeye atabilecek bir değişiklik tespit edildi.',
    buttons: [{ text: 'Vazgeç' }, { text: 'Tamam' }],
  });

export default function Overlays() {
  const dispatch = useAppDispatch();
  const { isDarkMode } = useTheme();

  return (
    <Col testID="page" flex padding={24} gap={12}>
      <Row align="center" justify="space-between">
        <Logo width={110} tone={isDarkMode ? 'white' : 'brand'} />
        <Stepper steps={4} currentStep={1} />
        <ShareButton screen="gallery" type="pdf" data={btoa('%PDF-1.4')} />
      </Row>
      <Button title="Uyarı" onPress={askForAnswer} />
      <Button title="Yükle" variant="outline" onPress={() => dispatch(setLoading(true))} />
      <Row gap={8} style={{ flexWrap: 'wrap' }}>
        {(Object.entries(TOASTS) as [ToastType, string][]).map(([type, text1]) => (
          <Button
            key={type}
            title={type}
            variant="text"
            size="md"
            onPress={() =>
              showToast({ type, text1, text2: 'Hazır olduğunda haber vereceğiz.', props: { iconName: 'trash' } })
            }
          />
        ))}
      </Row>
      <GradientContainer contentStyle={{ gap: 12 }}>
        <Text font="SpaceGroteskSemiBold" variant="xl" color="secondaryText">
          30.415,20 TL
        </Text>
        <Text color="secondaryText">
          Toplam <Text font="DMSansBold">borcunuz</Text>
        </Text>
      </GradientContainer>
    </Col>
  );
}
