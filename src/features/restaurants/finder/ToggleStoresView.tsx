/*
 * Draws the button that switches the finder between list and map. It keeps no state of its own:
 * the parent passes the current view and a callback, and a press only runs that callback. Icon,
 * label and inner test id announce the view that a press leads to, not the one on screen, so with
 * `LIST` active the button shows the location icon and the map label.
 */
import { RestaurantsViewType, StoresTestingId } from '@zor/common/domain/restaurant/constants';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';

interface ToggleStoresViewProps {
  activeView: RestaurantsViewType;
  /**
   * Carries no argument, so the parent has to work out the next view itself.
   */
  onViewChange: () => void;
}

export function ToggleStoresView({ activeView, onViewChange }: ToggleStoresViewProps) {
  const isList = activeView === RestaurantsViewType.LIST;
  const contentId = isList ? StoresTestingId.mapViewIcon : StoresTestingId.listViewIcon;
  return (
    <PressableOpacity
      onPress={onViewChange}
      style={styles.button}
      {...testId(StoresTestingId.toggleViewBtn)}
    >
      <View style={styles.content} {...testId(contentId)}>
        <Image
          source={isList ? icons.icon_location_small : appIcons.icon_list}
          style={styles.icon}
        />
        <AppText style={Typography.titleThree}>
          {t(isList ? 'StoreSearch:toggleBtnLabelMap' : 'StoreSearch:toggleBtnLabelList')}
        </AppText>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Narrow },
  icon: { width: IconSize.Medium, height: IconSize.Medium },
});
