/*
 * Gathers the element ids for the package detail texts, buttons and warning sheet under one screen
 * name. 'financialFit' names both a text and a button, so it has two keys here.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

const SCREEN = 'IndividualPackageDetail';

export const IndividualPackageDetailIDs = {
  infoText: ElementIDs.text(SCREEN, 'infoText'),
  packageDetailTitle: ElementIDs.text(SCREEN, 'packageDetailTitle'),
  warningModal: ElementIDs.modal(SCREEN, 'warning'),
  warningTitle: ElementIDs.text(SCREEN, 'warningTitle'),
  warningSubtitle: ElementIDs.text(SCREEN, 'warningSubtitle'),
  financialFit: ElementIDs.text(SCREEN, 'financialFit'),
  financialFitButton: ElementIDs.button(SCREEN, 'financialFit'),
  continuePurchase: ElementIDs.button(SCREEN, 'continuePurchase'),
};
