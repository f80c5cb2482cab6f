import { useNavigation, useRoute } from '@react-navigation/native';
import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { Header } from '@zor/common/ui/header/Header';
import { StyleSheet, View } from 'react-native';

import { goBack } from './navigate';

/** Stands for a screen that is still to come, so that every road of the app can be walked. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const isTab = useNavigation().getState()?.type === 'tab';
  return (
    <View style={styles.page} testID={`screen-${name}`}>
      <Header
        title={name}
        leftComponent={
          !isTab && (
            <IconButton iconImage={icons.icon_chevron_left} withShadow={false} onPress={goBack} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
