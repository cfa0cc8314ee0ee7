import { Fragment } from 'react';
import { View } from 'react-native';

import { fixedID } from '@/components/elementIds/elementIds';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import type { RoiRect } from './calculateRoiRect';
import { qrCodeScannerStyle } from './qrCodeScannerStyle';

const CORNERS = [
  { top: 0, left: 0 },
  { top: 0, right: 0 },
  { bottom: 0, left: 0 },
  { bottom: 0, right: 0 },
];

/** Lies over the camera: the mask, the instruction and the corners of the scan window. */
export function RoiOverlay({ roi: { left, top, size }, loading }: { roi: RoiRect; loading: boolean }) {
  const styles = useThemedStyle(qrCodeScannerStyle);

  return (
    <View style={styles.overlay}>
      <View style={styles.instruction}>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xxl" color="secondaryText" align="center">
          Karekodu Okutun
        </Text>
        <Text color="secondaryText" align="center" style={styles.sentence}>
          Çek yaprağı üzerindeki karekodu okutarak işleminize devam edebilirsiniz.
        </Text>
      </View>
      <View style={[styles.window, { left, top, width: size, height: size }]}>
        {CORNERS.map((corner, index) => (
          <Fragment key={index}>
            <View style={[styles.horizontalBar, corner]} />
            <View style={[styles.verticalBar, corner]} />
          </Fragment>
        ))}
      </View>
      {loading && (
        <View role="status" style={styles.query}>
          <View {...fixedID('loading_animation')}>
            <Spinner size={24} />
          </View>
          <Text font="DMSansMedium" variant="md" color="secondaryText">
            Çek bilgileri sorgulanıyor
          </Text>
        </View>
      )}
    </View>
  );
}
