import { View } from 'react-native';

import { BankLogo } from '@/components/BankLogo/BankLogo';
import { Button } from '@/components/Button/Button';
import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ReadState } from '@/components/ReadState/ReadState';
import { IDLE } from '@/components/screenHooks/useRead';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { DeclaredParams, ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { eftLogoUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { amountTextOf } from '../checkTexts';
import { CheckInfoCard, CheckInfoCardPair } from '../parts/CheckInfoCard';
import { LabelledRows } from '../parts/LabelledRows';
import { recordPageStyle } from '../parts/recordPageStyle';
import { ReminderDialog } from '../parts/ReminderDialog';
import { detailRowsOf } from './detailRows';
import { useCheckDetail } from './useCheckDetail';

const CheckDetailIDs = (element: string, suffix = element) => ({ testID: `CheckDetail_${element}_${suffix}` });

export function CheckDetail({ route: { params } }: ScreenProps<'CheckDetail'>) {
  const styles = useThemedStyle(recordPageStyle);

  return (
    <ScreenWrapper
      screenName={ScreenNames.CheckDetail}
      headerProps={{ title: 'Çek Detayı', animatedHeader: false }}
      style={styles.body}
    >
      {params?.checkData ? (
        <Registration {...params} />
      ) : (
        <View style={styles.content}>
          <ReadState read={IDLE} />
        </View>
      )}
    </ScreenWrapper>
  );
}

function Registration({ checkData: check, activeTab }: DeclaredParams['CheckDetail']) {
  const styles = useThemedStyle(recordPageStyle);
  const { t } = useAppTranslation();
  const { isHolder, reminder, tooLateSheet, handleUpdateCheck, handleCancelCheck, handleCheckHistory } = useCheckDetail(
    check,
    activeTab,
  );

  const footer = isHolder && (
    <PageFooter>
      <Button title="Çeki Güncelle" onPress={handleUpdateCheck} {...CheckDetailIDs('updateButton')} />
      <Button
        variant="text"
        underlined
        title="İptal Et"
        onPress={handleCancelCheck}
        {...CheckDetailIDs('cancelButton')}
      />
    </PageFooter>
  );

  return (
    <>
      <KeyboardScrollView footer={footer} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BankLogo variant="page" uri={eftLogoUri(check.checkEftCode)} name={check.checkBankName} />
        <CheckInfoCardPair>
          <CheckInfoCard
            idKey="checkAmount"
            title="Çek Tutarı"
            value={amountTextOf(check.checkAmount, check.checkCurrencyType)}
          />
          <CheckInfoCard idKey="dueDate" title="Vade Tarihi" value={check.checkExpiryDate} />
        </CheckInfoCardPair>
        <ReminderDialog visible={reminder !== ''} message={reminder} />
        <Text
          role="heading"
          font="SpaceGroteskSemiBold"
          variant="lg"
          style={styles.sectionTitle}
          {...CheckDetailIDs('sectionTitle', 'checkInfo')}
        >
          {t('checkregistersystem.checkinfo.title')}
        </Text>
        <View style={styles.box}>
          <LabelledRows owner="CheckDetail" rows={detailRowsOf(check, activeTab)} />
        </View>
        <CheckRowButton
          text="Çek Kayıt Geçmişi"
          onPress={handleCheckHistory}
          containerStyle={styles.historyButton}
          textIds={CheckDetailIDs('historyText', 'checkHistory')}
          {...CheckDetailIDs('historyButton')}
        />
      </KeyboardScrollView>
      <NoticeSheet
        sheet={tooLateSheet}
        iconName="circleExclamation"
        title="Uyarı"
        subTitle="Bir çek kaydı kayıt yapıldıktan sonraki 24 saat içerisinde iptal edilebilir."
        subTitleSize="md"
        buttonTitle="Tamam"
      />
    </>
  );
}
