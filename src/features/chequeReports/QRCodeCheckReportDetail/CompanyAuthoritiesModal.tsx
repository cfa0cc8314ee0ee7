/*
 * Lists the company's officials in a bottom sheet, under a head with a title and description. The
 * caller owns the sheet control and opens it, so this component only draws what it is given.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Divided } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { SheetHead } from '../parts/SheetHead';
import { useElementIds } from '../parts/useElementIds';

/**
 * Looked up twice, through t for the sheet's title and through c for its description.
 */
const TITLE = 'financialreports.companyofficials.title';

/** Everybody who may sign for the drawer's company. */
export function CompanyAuthoritiesModal({ sheet, authorities }: { sheet: SheetControl; authorities: string[] }) {
  const styles = useThemedStyle(cardStyle);
  const { t, c } = useAppTranslation();
  const ids = useElementIds();

  // The position is part of each element's name as well as its key, so two officials with the same
  // name stay apart. An empty list leaves just the head.
  return (
    <CommonBottomSheetModal sheet={sheet} snapPoints={['55%']} showCrossBackground>
      <View style={styles.sheet}>
        <SheetHead
          iconName="people"
          color="primary"
          title={t(TITLE)}
          description={c(TITLE).desc}
          ids={{ title: ids.text('bottomsheetTitle'), description: ids.text('bottomsheetText') }}
        />
        <View style={styles.cards}>
          <Divided>
            {authorities.map((name, index) => (
              <Text key={index} font="DMSansMedium" variant="md" {...ids.text(`${name}-${index}`)}>
                {name}
              </Text>
            ))}
          </Divided>
        </View>
      </View>
    </CommonBottomSheetModal>
  );
}
