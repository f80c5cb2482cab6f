/*
 * Gathers the text tables of both regions under one name for each area of the app. The part of a
 * text key before the colon picks the area here; `t` then looks in the table of the current
 * language and after that in the Australian one. `TextKey` is derived from these objects and
 * accepts a key that either region has.
 */
import { branch } from './AU/branch';
import { checkoutPayment as checkoutPaymentAU } from './AU/checkoutPayment';
import { dashboard as dashboardAU } from './AU/dashboard';
import { error } from './AU/error';
import { favourite as favouriteAU } from './AU/favourite';
import { loginRegistration as loginRegistrationAU } from './AU/loginRegistration';
import { loyalty as loyaltyAU } from './AU/loyalty';
import { notifications } from './AU/notifications';
import { orderManagement as orderManagementAU } from './AU/orderManagement';
import { orderStatus as orderStatusAU } from './AU/orderStatus';
import { recentOrders } from './AU/recentOrders';
import { storeSearch as storeSearchAU } from './AU/storeSearch';
import { userManagement as userManagementAU } from './AU/userManagement';
import { checkoutPayment as checkoutPaymentUS } from './US/checkoutPayment';
import { dashboard as dashboardUS } from './US/dashboard';
import { favourite as favouriteUS } from './US/favourite';
import { loginRegistration as loginRegistrationUS } from './US/loginRegistration';
import { loyalty as loyaltyUS } from './US/loyalty';
import { orderManagement as orderManagementUS } from './US/orderManagement';
import { orderStatus as orderStatusUS } from './US/orderStatus';
import { storeSearch as storeSearchUS } from './US/storeSearch';
import { userManagement as userManagementUS } from './US/userManagement';

/**
 * This pair and the three below have names of their own so that code which is given a region can
 * pass them to `textsOf`.
 */
export const OrderManagementTexts = { AU: orderManagementAU, US: orderManagementUS };
export const LoginRegistrationTexts = { AU: loginRegistrationAU, US: loginRegistrationUS };
export const StoreSearchTexts = { AU: storeSearchAU, US: storeSearchUS };
/**
 * Both regions point to the same object, so a changed error text changes for both.
 */
export const ErrorTexts = { AU: error, US: error };

/**
 * The property names are the prefixes of the text keys: in the American language 'OrderStatus:tax'
 * leads to `OrderStatus`, then `US`, then 'SALES TAX'. Renaming a property breaks the keys that
 * begin with it.
 */
export const tables = {
  OrderManagement: OrderManagementTexts,
  CheckoutPayment: { AU: checkoutPaymentAU, US: checkoutPaymentUS },
  OrderStatus: { AU: orderStatusAU, US: orderStatusUS },
  StoreSearch: StoreSearchTexts,
  LoginRegistration: LoginRegistrationTexts,
  UserManagement: { AU: userManagementAU, US: userManagementUS },
  Favourite: { AU: favouriteAU, US: favouriteUS },
  Dashboard: { AU: dashboardAU, US: dashboardUS },
  Loyalty: { AU: loyaltyAU, US: loyaltyUS },
  Branch: { AU: branch, US: branch },
  RecentOrders: { AU: recentOrders, US: recentOrders },
  Notifications: { AU: notifications, US: notifications },
  Error: ErrorTexts,
};
