import { useState } from 'react';

import { Button } from '@/components/Button/Button';
import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import { Col } from '@/components/Col/Col';
import { MenuItem } from '@/components/MenuItem/MenuItem';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ScrollableTabs } from '@/components/ScrollableTabs/ScrollableTabs';
import { SortSelector } from '@/components/SortSelector/SortSelector';
import { Stepper } from '@/components/Stepper/Stepper';
import { Tab } from '@/components/Tab/Tab';

const named = (...titles: string[]) => titles.map((title, key) => ({ key, title, testKey: key }));
const MEMBER_KINDS = named('Bireysel', 'Ticari', 'Şahıs Şirketleri ve Esnaf');
const PRODUCTS = named('Krediler', 'Kredi Kartları', 'Ek Hesaplar', 'Ticari Limitler', 'Kapalı Ürünler');
const ORDERS = [
  { id: 'limit-asc', label: 'Toplam Limit (Artan)' },
  { id: 'limit-desc', label: 'Toplam Limit (Azalan)' },
  { id: 'debt-asc', label: 'Toplam Borç (Artan)' },
  { id: 'debt-desc', label: 'Toplam Borç (Azalan)' },
];

export default function Frame() {
  const [kind, setKind] = useState(0);
  const [product, setProduct] = useState(0);
  const [order, setOrder] = useState('limit-asc');

  return (
    <ScreenWrapper
      screenName="CalculationTools"
      headerProps={{
        title: 'Kapalı Kredi Kartı Hesapları Ödeme Performansı',
        rightComponent: <Stepper steps={3} currentStep={1} />,
      }}
      stickyFooterComponent={<Button title="Devam" customStyle={{ marginHorizontal: 24, marginVertical: 16 }} />}
    >
      <Col ph={24} pv={16}>
        <Tab tabs={MEMBER_KINDS} activeTab={kind} onChangeTab={setKind} />
      </Col>
      <ScrollableTabs data={PRODUCTS} activeTab={product} onChange={setProduct} paddingLeft={24} />
      <Col ph={24} style={{ gap: 8 }}>
        <SortSelector
          options={ORDERS}
          selectedOption={order}
          onSelect={setOrder}
          infoText="12 finansal kurum gösteriliyor"
          showInfoRow
          showSelectedLabel
          showClearButton
        />
        <MenuItem iconName="house" title="Kira Artış Oranı" />
        <MenuItem iconName="card" title="Kredi Kartı Asgari Ödeme Tutarı Hesaplama" isSoon />
        {[12, 120, 1200, 3, 4, 5].map(count => (
          <CheckRowButton
            key={count}
            text="Paketlerim"
            subText="Yıllık Notlu Risk Raporu Paketi"
            rightText={`${count} Adet`}
          />
        ))}
      </Col>
    </ScreenWrapper>
  );
}
