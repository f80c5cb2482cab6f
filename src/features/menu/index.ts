export { FavouriteErrorToast } from './favourites/FavouriteErrorToast';
export { SurchargesContainer } from './cartBar/Surcharges';
export { findCommonSection } from './menuRecord';
export { type OpenTemplateParams, useTemplate } from './opening/useTemplate';
export { OrderUpdatedNotice } from './screen/OrderUpdatedNotice';
export { MenuListItem } from './tiles/MenuListItem';
