import type { CatalogueResponse, MyPackagesResponse } from '@/features/packages/packageTypes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';
import { CATALOGUE, PRIORITY_PACKAGES } from '../world/catalogue';
import { runningPackages } from '../world/packages';

const { Packages, Payment } = Endpoints;

export function packageRoutes(api: Api) {
  api.open<{ oncelikliPaketleriGetir?: boolean }, CatalogueResponse>(Packages.SaleablePackages, ({ body }) => ({
    ...accepted,
    paketListesi: body.oncelikliPaketleriGetir ? PRIORITY_PACKAGES : CATALOGUE,
  }));

  api.member<object, CatalogueResponse>(Packages.GetPackageInfo, () => ({ ...accepted, paketListesi: CATALOGUE }));

  api.member<object, MyPackagesResponse>(Payment.MyPackages, ({ member }) => ({
    ...accepted,
    packages: runningPackages(member),
  }));
}
