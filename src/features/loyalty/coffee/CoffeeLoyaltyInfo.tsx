/*
 * Shows the server's stamp message beside the cups. The message is parsed into lines, each line
 * becomes a row of its own, and its pieces are drawn as plain text or as labels. The whole card
 * can be pressed only if a handler is given.
 */
import type { CoffeeLoyalty } from '@zor/common/domain/types/loyalty';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { centredOnLine } from '@zor/common/ui/theme/dazo';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Pressable, StyleSheet, View } from 'react-native';

import { CoffeeCups } from './CoffeeCups';
import { parseStampMessage } from './stampMessage';

export interface CoffeeLoyaltyInfoProps {
  loyalty: CoffeeLoyalty;
  /** For a light card. */
  useBlackFont?: boolean;
  /**
   * Without it the card is a plain View, with no button role.
   */
  onClick?: () => void;
}

/** The coffee stamp card. */
export function CoffeeLoyaltyInfo({ loyalty, useBlackFont, onClick }: CoffeeLoyaltyInfoProps) {
  // Stands last in the style list of the plain pieces and so wins over the black of the text
  // style. Labels do not get it: they stay black on their yellow ground on either card.
  const color = { color: useBlackFont ? Colors.black : Colors.white };
  const content = (
    <>
      <View style={styles.message}>
        {parseStampMessage(loyalty.message).map(({ pieces, isSmall }, index) => (
          <View key={index} style={styles.line}>
            {pieces.map(({ text, isLabel }, position) =>
              isLabel ? (
                <View key={position} style={styles.label}>
                  <AppText style={styles.text}>{text}</AppText>
                </View>
              ) : (
                <AppText key={position} style={[isSmall ? styles.small : styles.text, color]}>
                  {text}
                </AppText>
              ),
            )}
          </View>
        ))}
      </View>
      <CoffeeCups {...loyalty} />
    </>
  );
  // The arrow function keeps the press event from reaching the handler, which takes no arguments.
  return onClick ? (
    <Pressable role="button" onPress={() => onClick()} style={styles.card}>
      {content}
    </Pressable>
  ) : (
    <View style={styles.card}>{content}</View>
  );
}

/**
 * The message asks for a width of 110, then grows into what the cups leave free.
 */
const styles = StyleSheet.create({
  // The cups go below the message where both have no room.
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  message: { flexGrow: 1, flexShrink: 1, flexBasis: 110, marginRight: Spacing.ExtraThin },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { ...Typography.titleThree, color: Colors.black },
  small: centredOnLine({ ...Typography.titleThree, fontSize: 13 }),
  label: {
    paddingTop: 3,
    paddingHorizontal: Spacing.ExtraThin,
    backgroundColor: Colors.yellow,
  },
});
