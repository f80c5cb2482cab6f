import { AppText } from '@zor/common/ui/text/AppText';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { Typography } from '@zor/common/ui/theme/typography';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export type SampleProps = { name: string; ground?: string; children: ReactNode };

/** One state of a component, under its name. */
export const Sample = ({ name, ground, children }: SampleProps) => (
  <View style={{ marginBottom: 24 }}>
    <AppText style={[Typography.captionTwo, { color: CommonColors.midGrey, marginBottom: 8 }]}>
      {name}
    </AppText>
    <View style={ground ? { backgroundColor: ground, padding: 16, margin: -4 } : undefined}>
      {children}
    </View>
  </View>
);
