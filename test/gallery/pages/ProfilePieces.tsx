/*
 * Shows the row of follow links and the photo sheet from the profile pages. Whatever is pressed or
 * chosen answers with a toast, so nothing is opened, stored or deleted.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { Col } from '@/components/Col/Col';
import { fixedID } from '@/components/elementIds/elementIds';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { showToast } from '@/components/Toast/showToast';
import { FollowUs } from '@/features/profile/HelpContactUs/FollowUs';
import { PhotoSelectModal } from '@/features/profile/PhotoSelectModal/PhotoSelectModal';

const tell = (text1: string) => showToast({ text1 });

const ICONS: IconName[] = ['announcement', 'camera', 'picture', 'document', 'house', 'search'];
/**
 * Built once, outside the component, so the items keep their identity between renders. Each toast
 * shows the icon's own name: pressing `camera` says "camera".
 */
const OWN_ITEMS = ICONS.map(name => ({
  id: name,
  title: name,
  renderIcon: () => <Icon name={name} size={28} />,
  onPress: () => tell(name),
}));

export default function ProfilePieces() {
  // The button and the modal must share this one handle, or the button would open nothing.
  const photo = useSheet();

  return (
    <Col ph={20} pv={16} gap={24}>
      <FollowUs componentTitle="Bizi Takip Edin!" items={OWN_ITEMS} {...fixedID('follow_us')} />
      <Button title="Fotoğraf" onPress={() => photo.open()} />
      <PhotoSelectModal
        {...fixedID('photo_sheet')}
        sheet={photo}
        onSelect={() => tell('Seçildi')}
        onDelete={() => tell('Kaldırıldı')}
      />
    </Col>
  );
}
