/*
 * Shows the header with different slots filled and with titles of different length. The slot
 * contents are elements made once at module level and used in several headers; that works because
 * an element only describes what to render, and each header mounts its own copy.
 */
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { ActiveTabType, ToggleSelect } from '@zor/common/ui/choice/ToggleSelect';
import { Header } from '@zor/common/ui/header/Header';
import { View } from 'react-native';

import { Sample } from './Sample';

const noop = () => {};
const back = <IconButton iconImage={icons.icon_chevron_left} withShadow={false} onPress={noop} />;
const close = <IconButton iconImage={icons.icon_close} withShadow={false} onPress={noop} />;
/**
 * The active tab is fixed and updates go to `noop`, so nothing here switches it to Map.
 */
const tabs = (
  <View style={{ paddingHorizontal: 16 }}>
    <ToggleSelect
      leftTitle="List"
      rightTitle="Map"
      activeTab={ActiveTabType.LEFT}
      onUpdateTab={noop}
    />
  </View>
);

/**
 * The last title is given two lines; the one before it keeps the header's default.
 */
export const HeaderSection = () => (
  <Sample name="Header: slots, view below, only that, long on one and two lines" gap={24}>
    <Header title={t('StoreSearch:pageName')} leftComponent={back} rightComponent={close} />
    <Header title={t('OrderStatus:title')} leftComponent={back} bottomView={tabs} />
    <Header topViewHidden bottomView={tabs} />
    <Header title="Notifications and marketing" leftComponent={back} />
    <Header title="Notifications and marketing emails" numOfLines={2} leftComponent={back} />
  </Sample>
);
