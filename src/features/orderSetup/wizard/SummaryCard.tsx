import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { fontFamily } from '@zor/common/ui/theme/fontFamily';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { OrderSetupWizardStyles } from './orderSetupWizardStyles';

interface SummaryCardProps {
  title: string;
  /** Of what is chosen, above its lines. */
  name?: string;
  lines: string[];
  onEdit: () => void;
}

const EDIT_ICON = 25;

/** One part of the set-up, with the way back to where it is changed. */
export const SummaryCard = ({ title, name, lines, onEdit }: SummaryCardProps) => (
  <View style={[OrderSetupWizardStyles.card, styles.row]}>
    <View style={styles.texts}>
      <AppText role="heading" style={OrderSetupWizardStyles.cardTitle}>
        {title}
      </AppText>
      {!!name && <AppText style={styles.name}>{name}</AppText>}
      {lines.filter(Boolean).map((line) => (
        <AppText key={line} style={Typography.body}>
          {line}
        </AppText>
      ))}
    </View>
    <IconButton
      iconImage={icons.icon_edit}
      size={EDIT_ICON}
      withShadow={false}
      accessibilityLabel={`Edit ${title}`}
      onPress={onEdit}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { ...Typography.body, fontFamily: fontFamily('Montserrat-Medium'), fontSize: 15 },
  texts: { flex: 1, gap: Spacing.ExtraThin },
});
