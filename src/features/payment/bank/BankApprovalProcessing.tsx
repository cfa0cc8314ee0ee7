import { View } from 'react-native';

import { Gap } from '@/components/Gap/Gap';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { bankApprovalProcessingStyle } from './bankApprovalProcessingStyle';

export function BankApprovalProcessing({ title, subTitle }: { title: string; subTitle?: string }) {
  const styles = useThemedStyle(bankApprovalProcessingStyle);

  return (
    <View role="status" style={styles.waiting}>
      <View style={styles.half} />
      <IconDisc>
        <Icon name="loading" />
      </IconDisc>
      <View style={styles.half}>
        <Text font="SpaceGroteskSemiBold" variant="xl" align="center">
          {title}
        </Text>
        <Gap size={8} />
        <Text font="DMSansMedium" align="center">
          {subTitle}
        </Text>
      </View>
    </View>
  );
}
