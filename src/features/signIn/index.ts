export { Divider } from './Divider';
export { FormPage, type FormPageProps } from './FormPage';
export { MobileCodeDialog, type MobileCodeDialogProps } from './MobileCodeDialog';
export { Tooltip } from './Tooltip';
