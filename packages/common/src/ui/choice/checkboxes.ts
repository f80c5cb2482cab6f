export { Checkbox } from './Checkbox';
export { CheckboxButtonGroup } from './CheckboxButtonGroup';
export { GroupFooter } from './GroupFooter';
export { GroupItem } from './GroupItem';
