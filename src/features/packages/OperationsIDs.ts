import { ElementIDs } from '@/components/elementIds/elementIds';

const card = (name: string) => (index: number) => ElementIDs.card('Operations', `${name}_${index}`);

/** The package cards bear these on whichever screen they stand. */
export const OperationsIDs = {
  cards: {
    packagesIndividualExistCard: card('packagesIndividualExistCard'),
    packagesNotExistCard: card('packagesNotExistCard'),
  },
};
