/*
 * Draws the labelled values of a scanned cheque. ChequeField shows a single value and also serves
 * the card's part that is in view when folded, while CheckInfoContent puts together the rows of
 * the unfolded part. Of the officials only the first is named here; the full list is left to the
 * sheet that the caller opens.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Divided } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { Figure } from '../parts/Figure';
import { useElementIds } from '../parts/useElementIds';
import type { ScannedCheque } from './readQrReport';

/**
 * The keys do three jobs: they are the fields read from ScannedCheque, the values that ChequeField
 * accepts and the endings of the element names. A new key therefore needs a field of the same name
 * on the cheque.
 */
const QR_CHECK_DETAIL_LABELS = {
  checkAmount: 'checkregistersystem.checkamount',
  maturityDate: 'checkregistersystem.maturitydate',
  checkNumber: 'Çek Numarası',
  checkRegistrationInfo: 'financialreports.checkregisterinfo',
};

export function ChequeField({ cheque, field }: { cheque: ScannedCheque; field: keyof typeof QR_CHECK_DETAIL_LABELS }) {
  const { t } = useAppTranslation();
  // The field checkNumber, for example, gives checkDetail_checkNumber for the label and
  // checkValue_checkNumber for the value.
  const ids = useElementIds().figure(`checkDetail_${field}`, `checkValue_${field}`);
  return <Figure label={t(QR_CHECK_DETAIL_LABELS[field])} value={cheque[field]} ids={ids} />;
}

interface CheckInfoContentProps {
  cheque: ScannedCheque;
  onCompanyAuthoritiesPress: () => void;
}

/** The rows that the cheque's card shows when it is unfolded. */
export function CheckInfoContent({ cheque, onCompanyAuthoritiesPress }: CheckInfoContentProps) {
  const styles = useThemedStyle(cardStyle);
  const { t } = useAppTranslation();
  const ids = useElementIds();
  const officials = cheque.companyAuthorities;

  // The number of officials decides what is drawn. With none there is neither row nor button; with
  // one, just the name; with three, the first name, a disc with +2 and the button that opens the
  // full list.
  return (
    <>
      <View style={styles.rule} />
      <Divided>
        <ChequeField cheque={cheque} field="checkNumber" />
        <ChequeField cheque={cheque} field="checkRegistrationInfo" />
        {officials.length > 0 && <FirstOfficial names={officials} />}
      </Divided>
      {officials.length > 1 && (
        <Button
          variant="text"
          size="md"
          underlined
          title={t('financialreports.seeall.link')}
          onPress={onCompanyAuthoritiesPress}
          {...ids.button('showAllDetails')}
        />
      )}
    </>
  );
}

/**
 * Expects at least one name, which the check in CheckInfoContent ensures; with an empty list the
 * row would have a label and no name.
 */
function FirstOfficial({ names: [first, ...others] }: { names: string[] }) {
  const styles = useThemedStyle(cardStyle);
  const { t } = useAppTranslation();
  const ids = useElementIds();

  return (
    <View style={styles.texts}>
      <Text variant="xs" color="body500" {...ids.text('checkDetail_companyAuthorities')}>
        {t('financialreports.companyofficials.title')}
      </Text>
      <View style={styles.line}>
        <Text
          font="SpaceGroteskMedium"
          variant="md"
          style={{ flexShrink: 1 }}
          {...ids.text('checkValue_companyAuthorities')}
        >
          {first}
        </Text>
        {others.length > 0 && (
          <IconDisc size={28} color="body600">
            <Text font="DMSansSemiBold" variant="xs" color="accentText">{`+${others.length}`}</Text>
          </IconDisc>
        )}
      </View>
    </View>
  );
}
