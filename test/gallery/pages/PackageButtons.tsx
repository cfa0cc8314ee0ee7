/*
 * Draws three variants of one packages button in a column, so that they can be compared; only the
 * `kind` differs.
 */
import { Col } from '@/components/Col/Col';
import { MyPackagesCommonButton } from '@/features/packages/MyPackages/MyPackagesCommonButton';

export default function PackageButtons() {
  return (
    <Col ph={24} pv={24} gap={12}>
      <MyPackagesCommonButton kind="packageTransactions" />
      <MyPackagesCommonButton kind="renewPackage" />
      <MyPackagesCommonButton kind="getReport" />
    </Col>
  );
}
