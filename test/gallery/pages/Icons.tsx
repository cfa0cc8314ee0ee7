import { ScrollView } from 'react-native';

import { Col } from '@/components/Col/Col';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { iconMap, type IconDrawing } from '@/components/Icon/iconMap';
import { Row } from '@/components/Row/Row';
import { Text } from '@/components/Text/Text';

const icons = Object.entries(iconMap) as [IconName, IconDrawing][];

export default function Icons() {
  return (
    <ScrollView>
      <Row padding={16} style={{ flexWrap: 'wrap' }}>
        {icons.map(([name, { tone }]) => (
          <Col key={name} align="center" pv={4} style={{ width: 88 }}>
            <Col padding={4} style={tone === 'secondaryText' && { backgroundColor: 'navy' }}>
              <Icon name={name} size={28} />
            </Col>
            <Text variant="xxs" numberOfLines={1}>
              {name}
            </Text>
          </Col>
        ))}
      </Row>
    </ScrollView>
  );
}
