import { t } from '@zor/common/texts';

import { appIcons } from '../../../assets/icons';
import { UserGuide } from './UserGuide';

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
