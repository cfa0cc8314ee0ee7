/*
 * Draws the form that asks whom a report is about, and leaves its state and decisions to
 * `usePurchaseForOtherForm`. The active tab picks the field list, a company that was found is
 * shown under the fields, and the footer button starts validation and the checks that end in
 * `onNext`. Two sheets can interrupt this path: one tells that no membership exists and leads to
 * registration, the other warns of a report already made today. Errors from the store appear in
 * the head, and the button stays disabled while there is one.
 */
import { View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { Button } from '@/components/Button/Button';
import { Explanation } from '@/components/Explanation/Explanation';
import { Form } from '@/components/Form/Form';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { SummaryField } from '@/components/SummaryField/SummaryField';
import { Tab } from '@/components/Tab/Tab';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { SameDayReportModal } from '@/features/reports/newReport/SameDayReportModal';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { StepBody } from '../parts/StepBody';
import type { CheckMemberResult } from '../paymentTypes';
import { OTHER_PARTY_FIELDS } from './otherPartyFields';
import { purchaseFormOtherFormStyle } from './purchaseFormOtherFormStyle';
import { PurchaseForOtherFormIDs } from './PurchaseForOtherFormIDs';
import { PURCHASE_TABS } from './purchaseTabs';
import { usePurchaseForOtherForm, type PurchaseForOtherFormOptions } from './usePurchaseForOtherForm';

/** The first step of buying a report about somebody else: who that is. Only a person has a credit score. */
export function PurchaseFormOtherForm(props: PurchaseForOtherFormOptions) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(purchaseFormOtherFormStyle);
  const ids = PurchaseForOtherFormIDs(props.screenVariant);
  // `form` gathers what the hook returns besides the named parts. The tab is held as a key while
  // `Tab` works with positions, so it is translated both ways: position 1 becomes 'corporate', and
  // a position outside the list falls back to 'personal'. For a credit score the tabs are not
  // drawn, which leaves the hook on 'personal'.
  const { activeTab, methods, company, noMembershipSheet, ...form } = usePurchaseForOtherForm(props);

  return (
    <StepBody
      footer={
        <Button
          {...ids.continueButton}
          title={t('common.continue.button')}
          disabled={form.isBlocked}
          onPress={form.handleContinuePress}
        />
      }
    >
      <View style={styles.head}>
        {props.screenVariant !== 'veltoraCreditScore' && (
          <View {...ids.tabContainer}>
            <Tab
              tabs={PURCHASE_TABS}
              activeTab={PURCHASE_TABS.findIndex(({ key }) => key === activeTab)}
              onChangeTab={index => form.handleTabChange(PURCHASE_TABS[index]?.key ?? 'personal')}
            />
          </View>
        )}
        <Explanation {...ids.descriptionText}>{t('financialreports.entryinfoforotherperson')}</Explanation>
        <ErrorLine />
      </View>
      <Form methods={methods} fields={OTHER_PARTY_FIELDS[activeTab]} />
      {company?.firmaUnvan ? <Company found={company} /> : null}

      <NoticeSheet
        sheet={noMembershipSheet}
        staysOpen
        iconName="infoMessageWhite"
        backgroundColor="primary"
        title="Bilgilendirme"
        subTitle="Girdiğiniz bilgilere ait Veltora üyeliği bulunamadı."
        buttonTitle="Nasıl Üye Olunur?"
        onPress={() => noMembershipSheet.closeThen(() => navigate(ScreenNames.RegisterBusiness))}
      />
      <SameDayReportModal {...form.sameDayWarning} />
    </StepBody>
  );
}

/**
 * Tells who will receive the request by SMS before the member goes on. It is drawn only when the
 * reply carries a company title; a reply without one shows nothing here, yet the button does not
 * depend on that. The name and the phone number are passed on as the lookup returned them.
 */
function Company({ found }: { found: CheckMemberResult }) {
  return (
    <View role="status">
      <Text font="DMSansMedium">
        Rapor talebiniz; aşağıda bilgileri yer alan, raporu talep edilen firma yetkilisine SMS olarak iletilecektir.
      </Text>
      <SummaryField label="Firma Ünvanı" value={found.firmaUnvan} />
      <SummaryField label="Yetkili Adı Soyadı" value={found.adSoyad} />
      <SummaryField label="Yetkili Telefon Numarası" value={found.cellPhone} />
    </View>
  );
}
