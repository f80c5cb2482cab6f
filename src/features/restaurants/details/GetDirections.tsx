/*
 * Draws a button that opens maps at a restaurant's coordinates; a failed opening goes to onError.
 */
import { openMaps } from '@zor/common/analytics/openMaps';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';

interface GetDirectionsProps {
  /** Decimal texts. */
  latitude?: string;
  longitude?: string;
  id: string | number;
  name: string;
  onError?: () => void;
}

/**
 * A missing coordinate becomes NaN through Number, so draw this only with both at hand, as
 * StoreDetailsFrame does.
 */
export const GetDirections = ({ latitude, longitude, id, name, onError }: GetDirectionsProps) => (
  <TertiaryButton
    icon={icons.icon_near_me_filled}
    title={t('StoreSearch:directionsBtn')}
    onClick={() => void openMaps(Number(latitude), Number(longitude), id, name).catch(onError)}
  />
);
