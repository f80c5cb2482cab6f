/*
 * Lays out the gallery's samples: a grey caption with the children in a column below, or side by
 * side when they are wrapped in a Row.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { CommonTypography } from '@zor/common/ui/theme/typography';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/**
 * A ground adds padding of 12 and a margin of -4, which insets the children by 8. The default gap
 * replaces only undefined, so a gap of 0 holds.
 */
type SampleProps = { name: string; ground?: string; gap?: number; children: ReactNode };

/** One component in some of its states, under their names. */
export const Sample = ({ name, ground, gap = 12, children }: SampleProps) => (
  <View style={{ marginBottom: 24 }}>
    <AppText
      style={[CommonTypography.captionTwo, { color: CommonColors.midGrey, marginBottom: 8 }]}
    >
      {name}
    </AppText>
    <View
      style={[{ gap }, ground ? { backgroundColor: ground, padding: 12, margin: -4 } : undefined]}
    >
      {children}
    </View>
  </View>
);

/**
 * Children that do not fit move to a new line, with the same gap of 16 between lines.
 */
export const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }}>
    {children}
  </View>
);
