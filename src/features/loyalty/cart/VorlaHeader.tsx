/*
 * Draws the top row of the loyalty cards: the programme's animated name, a title and, while
 * something loads, a second animation at the right. The defaults suit a dark card, and light cards
 * switch the colours of title and loader with one flag.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { Animation } from '@zor/common/ui/animation/Animation';
import { animations } from '@zor/common/ui/artwork/animations';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

/**
 * With no props at all it gives the common title in white, a playing animation and no loader.
 */
interface VorlaHeaderProps {
  title?: string;
  isLoading?: boolean;
  /** Shows the programme's animation near its end instead of playing it. */
  noVorlaAnimation?: boolean;
  /** For a light card. */
  headerAltColors?: boolean;
}

export function VorlaHeader({
  title,
  isLoading,
  noVorlaAnimation,
  headerAltColors,
}: VorlaHeaderProps) {
  // The title falls back with ||, so an empty string gets the common title too.
  return (
    <View style={styles.row}>
      <Animation
        source={animations.programme_header}
        autoPlay
        loop={false}
        progress={noVorlaAnimation ? 0.9 : 0}
        style={styles.programme}
        {...testId('VorlaHeaderAnimation')}
      />
      <AppText
        style={[styles.title, { color: headerAltColors ? Colors.black : Colors.white }]}
        {...testId('VorlaHeaderTitle')}
      >
        {title || t('Loyalty:summary')}
      </AppText>
      {isLoading && (
        <Animation
          source={animations.header_loading}
          autoPlay
          color={headerAltColors ? Colors.darkGrey : Colors.white}
          colorLayer="ZOR-icon-Reset Outlines"
          style={styles.loading}
        />
      )}
    </View>
  );
}

/**
 * The programme's right margin cancels the title's left one, so the title starts at -16 + 116 =
 * 100 from the row's edge. Its flex takes the remaining width and keeps the loader at the far end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  programme: {
    width: 116,
    height: 50,
    marginLeft: -16,
    marginTop: -12,
    marginRight: -Spacing.Thin,
  },
  title: {
    ...Typography.titleTwo,
    flex: 1,
    // Our drawing of the programme's name fills its box.
    marginLeft: Spacing.Thin,
    marginTop: operatingSystem.name === 'android' ? -2 : -3,
  },
  loading: { width: 32, height: 32, alignSelf: 'flex-start', marginTop: -1 },
});
