/*
 * Works out one product number from the report and shows the packages for it.
 */
import { ReportPackages } from '@/features/packages/ReportPackages/ReportPackages';
import { productNumberOf } from '@/features/reports/products';

import { CreditScoreDetailIDs as IDs } from './CreditScoreDetailIDs';

export function CreditScorePackageSection({ productFeatureExplanation }: { productFeatureExplanation?: string }) {
  // The flag is false only for exactly "Şahsi"; a missing explanation makes it true.
  const productId = productNumberOf('veltoraCreditScore', productFeatureExplanation !== 'Şahsi');

  return (
    <ReportPackages
      productIds={[productId]}
      kind="individual"
      title="Veltora Kredi Notu Paketleri"
      cardIds={IDs.packageCards}
    />
  );
}
