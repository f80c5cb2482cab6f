/*
 * Ties each route name to the parameters that its screen takes, so that a wrong call of
 * `navigate`, `push` or `replace` fails to compile. The stack's and the tabs' tables are joined
 * into `Routes`, and `RouteArguments` turns an entry of it into the arguments of those functions.
 * `AuthMode` and `permissionQuestions` alone exist at run time; the rest is types.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { BarcodeSource } from '@zor/common/analytics/events';
import type { Screens } from '@zor/common/data/navigation/screens';
import type { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { CoffeeLoyalty, Reward, UserLoyalty } from '@zor/common/domain/types/loyalty';
import type {
  CommonSection,
  MenuCategory,
  MenuProduct,
  MultiPart,
} from '@zor/common/domain/types/menu';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import type { LoadingScreenProps } from '@zor/common/ui/loading/LoadingScreen';

/** The tab that the sign-in screen opens with. */
export const AuthMode = { LOGIN: 'login', REGISTER: 'register' } as const;
/**
 * Comes to 'login' | 'register', derived from the object above, so that a new tab is added in one
 * place.
 */
export type AuthMode = (typeof AuthMode)[keyof typeof AuthMode];

/**
 * A route with this in its type may be opened by name alone, as `RouteArguments` looks for
 * `undefined` there.
 */
type None = undefined;

/** The menu record stands here under each name by which a product screen knows it. */
export interface ProductScreenParams {
  category: MenuCategory | MultiPart | MenuProduct;
  multiPart: MenuCategory | MultiPart | MenuProduct;
  product: MenuCategory | MultiPart | MenuProduct;
  editMode: EditMode;
  cartItem?: CartItemModel;
  commonSection?: CommonSection;
  index?: number;
  isUpsellItem?: boolean;
  /**
   * A function can't be serialised, so these parameters can't be carried by a link or stored with
   * the navigation state.
   */
  onClose?: () => void;
  fromVUVI?: boolean;
}

export interface OrderStatusParams {
  previousScreen?: RouteName;
  futureLoyalty?: UserLoyalty | null;
  futureCoffeeLoyalty?: CoffeeLoyalty;
}

/**
 * A type and not an interface: React Navigation wants parameter lists with an implicit index
 * signature, which interfaces lack.
 */
export type TabRoutes = { [Screens.Home]: None; [Screens.MyZor]: None };

export type StackRoutes = {
  /**
   * Holds the tabs: `navigate('MyZOR')` becomes a call for this route with `{ screen: 'MyZOR' }`.
   */
  [Screens.Dashboard]: NavigatorScreenParams<TabRoutes> | None;
  [Screens.Login]: { loginNavigatesTo?: RouteName; activeTab?: AuthMode } | None;
  [Screens.Registration]: { registrationNavigatesTo?: RouteName } | None;
  [Screens.Menu]: None;
  [Screens.Order]: None;
  [Screens.GuestDetail]: None;
  [Screens.Status]: OrderStatusParams | None;
  [Screens.Restaurants]: { previousScreen?: RouteName } | None;
  /**
   * Required, so whoever opens the page must have the whole record at hand, not just its id.
   */
  [Screens.RestaurantDetails]: { store: StoreRecord };
  [Screens.UserManagement]: None;
  [Screens.UpdateMobileNumber]: None;
  [Screens.UpdateEmail]: None;
  [Screens.OrderDetails]: None;
  [Screens.ChangePassword]: None;
  [Screens.ForgotPassword]: None;
  [Screens.MyVorla]: None;
  [Screens.Notifications]: None;
  [Screens.Upsell]: None;
  [Screens.RecentOrders]: None;
  [Screens.VUVIProduct]: ProductScreenParams;
  [Screens.CustomizableProduct]: ProductScreenParams;
  [Screens.TacoProduct]: ProductScreenParams;
  [Screens.ProductBundle]: ProductScreenParams;
  /**
   * Leaves the stack together with `QRscanner` when another page opens from there.
   */
  [Screens.OrderSetup]: { confirmNavigatesTo: RouteName };
  /**
   * The reward itself is the parameter object; it is not wrapped in a field.
   */
  [Screens.Rewards]: Reward;
  [Screens.PromosAndRewards]: None;
  [Screens.ReferAFriend]: None;
  /**
   * May be a list, too, so a reader has to handle both forms.
   */
  [Screens.Social]: { code?: string | string[] } | None;
  [Screens.FindMyPoints]: None;
  [Screens.PromoDetails]: None;
  [Screens.Barcode]: { source: (typeof BarcodeSource)[keyof typeof BarcodeSource] };
  [Screens.QRscanner]: None;
  [Screens.NonCustomisableProduct]: ProductScreenParams;
  [Screens.SimpleCustomisableProduct]: ProductScreenParams;
  [Screens.LoadingScreen]:
    Pick<LoadingScreenProps, 'loading' | 'textAnimation' | 'description'> | None;
  [Screens.NotificationPermission]: None;
  [Screens.LocationPermissionModal]: None;
  [Screens.VoucherCode]: None;
};

/**
 * `navigate` accepts names from both tables; `push` and `replace` accept the stack's only, since a
 * tab can't be stacked.
 */
export type Routes = StackRoutes & TabRoutes;
export type RouteName = keyof Routes;

/** These leave the screen below them visible: the customer is still there. */
export const permissionQuestions: readonly string[] = [
  'NotificationPermission',
  'LocationPermissionModal',
] satisfies RouteName[];

/** Parameters may be left out where a route has none or only optional ones. */
export type RouteArguments<Name extends RouteName> = undefined extends Routes[Name]
  ? [name: Name, params?: Routes[Name]]
  : [name: Name, params: Routes[Name]];

/**
 * Lets `useNavigation()` know these routes without a type argument. It has to be an interface,
 * because only interfaces merge with the library's own declaration.
 */
declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends StackRoutes {}
  }
}
