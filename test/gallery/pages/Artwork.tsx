import { ScrollView } from 'react-native';

import { Col } from '@/components/Col/Col';
import { Images, type ImageKey } from '@/components/Picture/Images';
import { Picture } from '@/components/Picture/Picture';
import { Row } from '@/components/Row/Row';
import { Text } from '@/components/Text/Text';

export default function Artwork() {
  return (
    <ScrollView>
      <Row padding={16} gap={12} style={{ flexWrap: 'wrap' }}>
        {(Object.keys(Images) as ImageKey[]).map(name => (
          <Col key={name} gap={4}>
            <Picture name={name} style={{ width: 228, height: 130, borderRadius: 8 }} />
            <Text variant="xs">{name}</Text>
          </Col>
        ))}
      </Row>
    </ScrollView>
  );
}
