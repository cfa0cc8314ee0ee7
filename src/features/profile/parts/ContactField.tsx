import { ElementIDs } from '@/components/elementIds/elementIds';
import { ShownField } from '@/components/ReadOnlyField/ShownField';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { ScreenNames } from '@/navigation/screenNames';

interface ContactFieldProps {
  name: 'cellphone' | 'email';
  label: string;
  value: string;
  onPress: () => void;
}

/** A number or an address that is changed on a page of its own. All of it is one button. */
export function ContactField({ name, label, value, onPress }: ContactFieldProps) {
  return (
    <TouchableOpacity {...ElementIDs.button(ScreenNames.ContactInfo, name)} activeOpacity={1} onPress={onPress}>
      <ShownField {...ElementIDs.input(ScreenNames.ContactInfo, name)} {...{ label, value }} hasArrow />
    </TouchableOpacity>
  );
}
