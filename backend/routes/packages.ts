/*
 * Serves the catalogue of packages on sale, the member's running packages and refund requests. The
 * catalogue comes from fixed lists, while the other two depend on `runningPackages`, so a package
 * it leaves out is neither shown nor counts towards a refund.
 */
import type { RefundResponse } from '@/features/packages/ownedPackageService';
import type { CatalogueResponse, MyPackagesResponse } from '@/features/packages/packageTypes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';
import { CATALOGUE, PRIORITY_PACKAGES } from '../world/catalogue';
import { runningPackages } from '../world/packages';
import { sixDigitCode } from '../world/sixDigitCode';

const { Packages, Payment } = Endpoints;

const NOTHING_TO_REFUND = refused(
  'E402',
  'İade edilebilecek bir paketiniz bulunmamaktadır.',
  'You have no package to refund.',
);

export function packageRoutes(api: Api) {
  api.open<{ oncelikliPaketleriGetir?: boolean }, CatalogueResponse>(Packages.SaleablePackages, ({ body }) => ({
    ...accepted,
    paketListesi: body.oncelikliPaketleriGetir ? PRIORITY_PACKAGES : CATALOGUE,
  }));

  api.member<object, CatalogueResponse>(Packages.GetPackageInfo, () => ({ ...accepted, paketListesi: CATALOGUE }));

  // `schedule` is taken off each package before it is sent; the regular report routes are what
  // read it.
  api.member<object, MyPackagesResponse>(Payment.MyPackages, ({ member }) => ({
    ...accepted,
    packages: runningPackages(member).map(({ schedule: _, ...owned }) => owned),
  }));

  // One running package is enough. The call only hands out a number such as IT123456 and leaves
  // the member's packages as they are.
  api.member<object, RefundResponse>(Payment.PackagesRefund, ({ member }) =>
    runningPackages(member).length > 0 ? { ...accepted, requestedRefundNo: `IT${sixDigitCode()}` } : NOTHING_TO_REFUND,
  );
}
