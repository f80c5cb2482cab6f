import type { StoreTag } from '@zor/common/domain/types/restaurant';
import { Gradient } from '@zor/common/ui/content/Gradient';
import { Spacing } from '@zor/common/ui/theme/scales';
import { ScrollView, StyleSheet, View } from 'react-native';

import { StoreFilterTag } from './StoreFilterTag';

export interface StoreFilterProps {
  storeTags: readonly StoreTag[];
  selectedTags: readonly string[];
  onSelectedUpdate: (isSelected: boolean, tag: string) => void;
}

const fade = ['rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 0)'] as const;

export function StoreFilter({ storeTags, selectedTags, onSelectedUpdate }: StoreFilterProps) {
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {storeTags.map(({ tag }) => (
          <StoreFilterTag
            key={tag}
            title={tag}
            selected={selectedTags.includes(tag)}
            onPress={(isSelected) => onSelectedUpdate(isSelected, tag)}
          />
        ))}
      </ScrollView>
      <Gradient colors={fade} start={[0, 0]} end={[1, 0]} style={[styles.fade, { left: 0 }]} />
      <Gradient colors={fade} start={[1, 0]} end={[0, 0]} style={[styles.fade, { right: 0 }]} />
    </View>
  );
}

const FADE_WIDTH = 12;

const styles = StyleSheet.create({
  row: { gap: Spacing.Thin, paddingVertical: Spacing.Thin, paddingHorizontal: Spacing.Light },
  fade: { position: 'absolute', top: 0, bottom: 0, width: FADE_WIDTH, pointerEvents: 'none' },
});
