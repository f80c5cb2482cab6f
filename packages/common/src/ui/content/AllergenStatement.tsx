/*
 * Prints a statement and, after a space, underlined words that open a link. The link is text
 * nested in text, so both wrap as one paragraph.
 */
import { StyleSheet } from 'react-native';

import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { CommonTypography } from '../theme/typography';

export type AllergenStatementProps = {
  statement: string;
  /** The linked words after the statement. */
  label: string;
  /**
   * Called without arguments; the press event is not passed on.
   */
  onOpenLink: () => void;
};

export const AllergenStatement = ({ statement, label, onOpenLink }: AllergenStatementProps) => (
  <AppText {...testId('AllergenStatement')} style={styles.statement}>
    {`${statement} `}
    <AppText
      role="link"
      onPress={() => onOpenLink()}
      onKeyDown={({ key }) => {
        // Lets a keyboard open the link as a press does; other keys do nothing here.
        if (key === 'Enter') onOpenLink();
      }}
      style={styles.link}
    >
      {label}
    </AppText>
  </AppText>
);

const styles = StyleSheet.create({
  statement: { ...CommonTypography.captionTwo, fontSize: 13, lineHeight: 24, width: '100%' },
  link: { ...CommonTypography.bodyBold, textDecorationLine: 'underline' },
});
