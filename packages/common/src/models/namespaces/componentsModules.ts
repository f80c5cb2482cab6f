export type * as DropdownPickerModels from '../../domain/order/orderLabels';
export type * as RadioButtonModels from '../../ui/choice/RadioButtonGroup';
