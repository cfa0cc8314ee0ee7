/*
 * Lays the member's packages out in a strip, one card each, all of the same login kind.
 */
import { Strip } from '@/components/Strip/Strip';
import { useResponsive } from '@/components/theme/useResponsive';
import type { LoginType } from '@/store/authSection';

import type { MyPackage } from '../packageTypes';
import { OwnedPackageCard } from './OwnedPackageCard/OwnedPackageCard';

export function OwnedPackages({ kind, packages }: { kind: LoginType; packages: MyPackage[] }) {
  const { spacing } = useResponsive();

  // The index in the key keeps it unique where two entries share an id and a code; it also gives
  // each card its place for the element ids.
  return (
    <Strip
      gap={spacing(16)}
      data={packages}
      keyExtractor={({ id, packageCode }, index) => `${id}-${packageCode}-${index}`}
      renderItem={({ item, index }) => <OwnedPackageCard kind={kind} item={item} index={index} />}
    />
  );
}
