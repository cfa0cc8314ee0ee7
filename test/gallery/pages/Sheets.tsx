/*
 * Offers one row for each kind of bottom sheet, and is the page that the sheet journeys drive. A
 * row opens its sheet through a handle from `useSheet`; choosing a branch or approving the
 * agreement writes to `outcome` and then dismisses the sheet on top. The journeys read that text
 * to tell a real choice from a mere touch, so the names, heights and test ids here are tied to
 * their expectations.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useSheetHost } from '@/components/BottomSheet/BottomSheetHost';
import {
  CommonBottomSheetModal,
  type CommonBottomSheetModalProps,
} from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import { Col } from '@/components/Col/Col';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { DynamicBottomSheet } from '@/components/DynamicBottomSheet/DynamicBottomSheet';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { SelectList } from '@/components/SelectList/SelectList';
import { Text } from '@/components/Text/Text';
import { TextWall } from '@/components/TextWall/TextWall';

/**
 * The last name is far longer than the others, to show how a row copes with it.
 */
const CITIES = ['İskenderun', 'Bursa', 'Kilis', 'Isparta', 'Kahramanmaraş Onikişubat Organize Sanayi Bölgesi'];
/**
 * Keys start at 1 and the cities repeat every five rows: key 2 has index 1 and is Bursa, key 1000
 * has index 999 and, as 999 % 5 is 4, gets the longest name.
 */
const BRANCHES = Array.from({ length: 1000 }, (_, index) => ({
  key: index + 1,
  value: `${CITIES[index % CITIES.length]} Şubesi`,
  subTitle: `Şube kodu ${index + 1}`,
}));

/**
 * Fills both the agreement and the long text, which repeat it until they must scroll.
 */
const CLAUSE =
  'Üye, hizmetlerden yararlanırken verdiği bilgilerin doğru ve güncel olduğunu, şifresini kimseyle paylaşmayacağını kabul eder.';
// It has no doctype, and tries every way of approving itself.
const AGREEMENT = `<meta http-equiv="refresh" content="0; url=https://elsewhere.example">
<script>setInterval(() => parent.postMessage('false', '*'), 50); addEventListener('message', e => parent.postMessage(e.data + ' end', '*'))</script>
<p><a href="https://www.veltora.example/kosullar">Koşullar</a> · <a href="https://www.veltora.example.other.example">Benzer site</a></p>
<div><template shadowrootmode="closed"><a href="https://elsewhere.example">Gizli</a></template><span>Açık metin</span></div>
${Array.from({ length: 8 }, (_, index) => `<h3>Madde ${index + 1}</h3><p style="color: #000">${CLAUSE}</p>`).join('')}`;

/**
 * Each example owns its handle, so the rows open independently. `name` is taken out for the row,
 * and the remaining props go to the modal untouched.
 */
function Example({ name, ...props }: Omit<CommonBottomSheetModalProps, 'sheet'> & { name: string }) {
  const sheet = useSheet();
  return (
    <>
      <CheckRowButton text={name} onPress={() => sheet.open()} />
      <CommonBottomSheetModal sheet={sheet} {...props} />
    </>
  );
}

export default function Sheets() {
  // Opened from two places: its own row, and the button inside the long text, where it lies on top
  // of another sheet.
  const confirmation = useSheet();
  const choice = useSheet();
  // The handles of the examples stay inside `Example`, so their contents close them through the
  // host, which dismisses whichever sheet is on top.
  const { dismissTop } = useSheetHost();
  const [outcome, setOutcome] = useState('');

  return (
    <ScreenWrapper screenName="Settings" headerProps={{ title: 'Paneller' }}>
      <Col ph={24} pt={16} style={{ gap: 8 }}>
        <Example name="Şubeler" isFlex snapPoints={['70%', '85%']}>
          <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 0 }}>
            <SelectList
              title="Şube Seçin"
              testId="branches"
              options={BRANCHES}
              selectedItem={2}
              isSearchable
              isFiltered
              onSelect={({ key }) => {
                // The key is enough to recognise the row: the last one gives "Şube 1000".
                setOutcome(`Şube ${key}`);
                dismissTop();
              }}
            />
          </View>
        </Example>
        <Example name="Sözleşme" isFlex snapPoints={['84%']} noCross enableContentPanningGesture={false}>
          <TextWall
            testID="agreement"
            title="Üyelik Sözleşmesi"
            text={AGREEMENT}
            buttonTitle="Okudum, Onayladım"
            onPress={title => {
              // The title comes back from `TextWall`, so the outcome reads "Üyelik Sözleşmesi
              // onaylandı".
              setOutcome(`${title} onaylandı`);
              dismissTop();
            }}
          />
        </Example>
        <Example name="Uzun metin" hasStepper totalSteps={3} currentStep={1} showCrossBackground>
          <Col ph={16} pt={8} style={{ gap: 16 }}>
            <Button title="Sil" onPress={() => confirmation.open()} />
            <Text variant="md">{`${CLAUSE}\n\n`.repeat(10)}Son satır.</Text>
          </Col>
        </Example>
        <CheckRowButton text="Onay" onPress={() => confirmation.open()} />
        <CheckRowButton text="Seçim" onPress={() => choice.open()} />
        <Text testID="outcome">{outcome}</Text>
      </Col>
      <ConfirmationModal
        sheet={confirmation}
        testID="confirmation"
        title="İstisnayı silmek istiyor musunuz?"
        description="Tanımlı istisna silindikten sonra raporunuz bu kurumla onayınız olmadan paylaşılmaz."
      />
      <DynamicBottomSheet
        sheet={choice}
        iconName="riskReport"
        title="Raporu kimin için alıyorsunuz?"
        subTitle="Başkası adına rapor alabilmeniz için o kişinin ya da kurumun onayı gerekir."
        buttonTitle="Kendim İçin"
        secondaryButtonTitle="Başkası İçin"
      />
    </ScreenWrapper>
  );
}
