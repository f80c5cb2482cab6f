/*
 * Lays out a help page from texts and steps given as props, and fills it once with three questions
 * about missing points. The layout knows nothing of its subject, so another guide needs only other
 * props. FindMyPoints looks its texts up while it renders, not when the module loads. The close
 * button leaves through the navigation's goBack.
 */
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { IconWithYellowBackground } from '@zor/common/ui/content/IconWithYellowBackground';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { AppText } from '@zor/common/ui/text/AppText';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import {
  ImageBackground,
  type ImageSourcePropType,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { appIcons } from '../../../assets/icons';
import { goBack } from '../../../navigation/navigate';

/**
 * The texts are drawn as they come, so the caller must translate them first.
 */
interface UserGuideProps {
  headerTitle: string;
  title: string;
  subTitle: string;
  /**
   * Steps are drawn in the order of the array. The title is also the React key, so two steps of
   * one guide must not share a title.
   */
  steps: { title: string; body: string; icon: ImageSourcePropType }[];
}

/** A page of help, step by step. */
export function UserGuide({ headerTitle, title, subTitle, steps }: UserGuideProps) {
  // The bottom inset becomes padding inside the scrolled content, not around it. The page still
  // runs to the edge of the screen, and the last step can be scrolled clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
      <Header title={headerTitle} rightComponent={<CloseButton onPress={goBack} />} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        <AppText style={styles.subTitle}>{subTitle}</AppText>
        <View style={styles.steps}>
          {steps.map((step) => (
            <View key={step.title} style={styles.step}>
              <IconWithYellowBackground source={step.icon} width={44} height={44} />
              <View style={styles.texts}>
                <AppText style={Typography.titleThree}>{step.title}</AppText>
                <AppText style={styles.body}>{step.body}</AppText>
              </View>
            </View>
          ))}
        </View>
      </ScrollView>
    </ImageBackground>
  );
}

/**
 * One picture for the three steps, which differ only in their texts.
 */
const icon = appIcons.icon_arrow_right;

/** For members who miss their points. */
export const FindMyPoints = () => (
  <UserGuide
    headerTitle={t('Dashboard:findMyPointsHeader')}
    title={t('Dashboard:vorlaTooltip')}
    subTitle={t('Dashboard:findMyPointsSummary')}
    steps={[
      {
        title: t('Dashboard:findMyPointsQuestion1'),
        body: t('Dashboard:findMyPointsAnswer1'),
        icon,
      },
      {
        title: t('Dashboard:findMyPointsQuestion2'),
        body: t('Dashboard:findMyPointsAnswer2'),
        icon,
      },
      {
        title: t('Dashboard:findMyPointsQuestion3'),
        body: t('Dashboard:findMyPointsAnswer3'),
        icon,
      },
    ]}
  />
);

/**
 * In a step the texts take the width that the icon leaves (flex: 1), so a long answer wraps beside
 * the icon and does not run out of the row.
 */
const styles = StyleSheet.create({
  title: {
    ...Typography.largeTitle,
    marginTop: Spacing.Light,
    marginHorizontal: Spacing.Light,
    textAlign: 'center',
  },
  subTitle: {
    ...Typography.bodyBold,
    marginTop: Spacing.Thin,
    marginHorizontal: Spacing.Regular,
    textAlign: 'center',
  },
  steps: { padding: Spacing.Light },
  step: { flexDirection: 'row', marginBottom: Spacing.Regular },
  texts: { flex: 1, marginTop: Spacing.Thin, marginLeft: Spacing.Light },
  body: { ...Typography.bodyTwo, marginTop: Spacing.ExtraThin },
});
