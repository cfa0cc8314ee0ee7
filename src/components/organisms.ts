// Brings the form library along: not for what is part of the first load.
export { CommonBottomSheetModal } from './BottomSheet/CommonBottomSheetModal';
export { ConfirmationModal } from './ConfirmationModal/ConfirmationModal';
export { Form } from './Form/Form';
export { SortSelector } from './SortSelector/SortSelector';
