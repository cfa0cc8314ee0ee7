/*
 * Shows the menu of documents and contracts and opens the agreement list for the chosen option.
 * One screen serves them all, told apart by the title and kind in its route parameters.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import { ProfileMenu } from '../parts/ProfileMenu';
import { getDocumentsAndContractsOptions } from '../subMenuOptions';

export function DocumentsAndContracts() {
  return (
    <ProfileMenu
      {...ElementIDs.container(ScreenNames.DocumentsAndContracts, 'root')}
      options={getDocumentsAndContractsOptions()}
      onSelect={({ title, kind }) => navigate(ScreenNames.AgreementList, { documentTitle: title, kind })}
    />
  );
}
