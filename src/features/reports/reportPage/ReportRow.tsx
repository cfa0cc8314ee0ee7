import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import { useTheme } from '@/components/theme/useTheme';

interface ReportRowProps {
  testID?: string;
  text: string;
  subText?: string;
  rightText?: string;
  onPress: () => void;
}

/** A row that leads somewhere, drawn as one of a report's cards. */
export function ReportRow(props: ReportRowProps) {
  const { colors } = useTheme().theme;
  return <CheckRowButton {...props} containerStyle={{ borderWidth: 0, backgroundColor: colors.background }} />;
}
