import { cartIcon } from './cartIcon';
import { coinSpin } from './coinSpin';
import { greeting } from './greeting';
import { flyingLoader, loading } from './loading';
import { loadingSeasonal } from './loadingSeasonal';
import { orderProcessing } from './orderProcessing';
import { programmeHeader, programmeLogo } from './programme';
import { headerLoading, reset } from './roundArrow';
import { spinner } from './spinner';

/** Every animation under the name of its file. */
export const animations: Record<string, object> = {
  cart_icon: cartIcon,
  coin_spin: coinSpin,
  flying_loader: flyingLoader,
  greeting,
  header_loading: headerLoading,
  loading,
  loading_seasonal: loadingSeasonal,
  order_processing: orderProcessing,
  programme_header: programmeHeader,
  programme_logo: programmeLogo,
  reset,
  spinner,
};
