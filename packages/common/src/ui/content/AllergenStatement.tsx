import { Platform, StyleSheet } from 'react-native';

import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { Typography } from '../theme/typography';

export type AllergenStatementProps = {
  statement: string;
  /** The linked words after the statement. */
  label: string;
  onOpenLink: () => void;
};

export const AllergenStatement = ({ statement, label, onOpenLink }: AllergenStatementProps) => (
  <AppText {...generateTestID(Platform.OS, 'AllergenStatement')} style={styles.statement}>
    {`${statement} `}
    <AppText role="link" onPress={() => onOpenLink()} style={styles.link}>
      {label}
    </AppText>
  </AppText>
);

const styles = StyleSheet.create({
  statement: { ...Typography.captionTwo, fontSize: 13, lineHeight: 24, width: '100%' },
  link: { ...Typography.bodyBold, textDecorationLine: 'underline' },
});
