import type { NavigatorScreenParams } from '@react-navigation/native';
import type { BarcodeSource } from '@zor/common/analytics/events';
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
export type AuthMode = (typeof AuthMode)[keyof typeof AuthMode];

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
  onClose?: () => void;
  fromVUVI?: boolean;
}

export interface OrderStatusParams {
  previousScreen?: RouteName;
  futureLoyalty?: UserLoyalty | null;
  futureCoffeeLoyalty?: CoffeeLoyalty;
}

export type TabRoutes = { Home: None; MyZOR: None };

export type StackRoutes = {
  Dashboard: NavigatorScreenParams<TabRoutes> | None;
  Login: { loginNavigatesTo?: RouteName; activeTab?: AuthMode } | None;
  Registration: { registrationNavigatesTo?: RouteName } | None;
  Menu: None;
  Order: None;
  GuestDetail: None;
  Status: OrderStatusParams | None;
  Restaurants: { previousScreen?: RouteName } | None;
  RestaurantDetails: { store: StoreRecord };
  UserManagement: None;
  UpdateMobileNumber: None;
  UpdateEmail: None;
  OrderDetails: None;
  ChangePassword: None;
  ForgotPassword: None;
  MyVorla: None;
  Notifications: None;
  Upsell: None;
  RecentOrders: None;
  VUVIProduct: ProductScreenParams;
  CustomizableProduct: ProductScreenParams;
  TacoProduct: ProductScreenParams;
  ProductBundle: ProductScreenParams;
  OrderSetup: { confirmNavigatesTo: RouteName };
  Rewards: Reward;
  PromosAndRewards: None;
  ReferAFriend: None;
  Social: { code?: string | string[] } | None;
  FindMyPoints: None;
  PromoDetails: None;
  Barcode: { source: (typeof BarcodeSource)[keyof typeof BarcodeSource] };
  QRscanner: None;
  NonCustomisableProduct: ProductScreenParams;
  SimpleCustomisableProduct: ProductScreenParams;
  LoadingScreen: Pick<LoadingScreenProps, 'loading' | 'textAnimation' | 'description'> | None;
  NotificationPermission: None;
  LocationPermissionModal: None;
  VoucherCode: None;
};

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

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends StackRoutes {}
  }
}
