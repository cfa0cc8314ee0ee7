/*
 * Leads through the choice of a city and a district to the street, and hands the finished address
 * to the caller. One array, `chosen`, holds the state: its length decides which step is drawn,
 * choosing lengthens it and Back shortens it. The lists are read in `Steps`, the districts only
 * after a city is known.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { invoiceService, readCities, readDistricts, type Place } from '../invoiceService';
import type { InvoiceAddress } from '../invoiceTypes';
import { invoiceAddressModalStyle } from './invoiceAddressModalStyle';
import { SelectInvoiceAdressFormStep } from './SelectInvoiceAdressFormStep';
import { SelectPlaceStep } from './SelectPlaceStep';

const { getCityList, getDistrictList } = invoiceService.endpoints;

interface InvoiceAddressModalProps {
  /**
   * The caller owns and opens it; the modal closes it by itself.
   */
  sheet: SheetControl;
  /** Runs once the sheet has left. Nothing has been saved. */
  onComplete: (address: InvoiceAddress) => void;
}

/** Asks for an invoice address in three steps: the city, its district, the street. */
export function InvoiceAddressModal({ sheet, onComplete }: InvoiceAddressModalProps) {
  const styles = useThemedStyle(invoiceAddressModalStyle);
  const { c } = useAppTranslation();
  /** The city and then the district, as far as they are chosen. That tells the step. */
  const [chosen, setChosen] = useState<Place[]>([]);
  const heading = c('package.hasnobillingaddress');

  // Back undoes one choice: from [city, district] to [city], then to [], and from there it closes
  // the sheet. Closing empties the choice, so the next opening begins with the city.
  return (
    <CommonBottomSheetModal
      sheet={sheet}
      snapPoints={['95%']}
      isFlex
      isLeftIcon
      onBack={() => (chosen.length > 0 ? setChosen(chosen.slice(0, -1)) : sheet.close())}
      onClose={() => setChosen([])}
    >
      <View style={styles.heading}>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center">
          {heading.value}
        </Text>
        <Text font="DMSansMedium" color="body500" align="center">
          {heading.desc}
        </Text>
      </View>
      <Steps chosen={chosen} onChoose={setChosen} onComplete={address => sheet.closeThen(() => onComplete(address))} />
    </CommonBottomSheetModal>
  );
}

interface StepsProps extends Pick<InvoiceAddressModalProps, 'onComplete'> {
  /**
   * Never holds a district without its city, since the place in the array tells which is which.
   */
  chosen: Place[];
  onChoose: (chosen: Place[]) => void;
}

/** Drawn only while the sheet is open, so the lists are asked for no sooner. */
function Steps({ chosen: [city, district], onChoose, onComplete }: StepsProps) {
  // Both reads stand above the returns, as hooks must run in every step.
  const cities = useRead(getCityList, undefined, readCities);
  const districts = useRead(getDistrictList, city ? { cityCode: city.key } : SKIP, readDistricts);

  // The differing keys make React mount a new step for the districts. With the same key the text
  // typed to find the city would stay and filter them.
  if (!city) return <SelectPlaceStep key="city" kind="city" places={cities} onSelect={it => onChoose([it])} />;
  if (!district) {
    return <SelectPlaceStep key="district" kind="district" places={districts} onSelect={it => onChoose([city, it])} />;
  }
  return <SelectInvoiceAdressFormStep city={city} district={district} onComplete={onComplete} />;
}
