import { t, type TextKey } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { NavigationButton } from '@zor/common/ui/buttons/NavigationButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';

export interface AccountLink {
  id: string;
  title: TextKey;
  onPress: () => void;
  /** Shown in a badge unless it is 0. */
  count?: number;
}

/** Ways on, each on a card of its own. */
export const AccountLinks = ({ links }: { links: AccountLink[] }) =>
  links.map(({ id, title, onPress, count }) => (
    <CardSticker key={id}>
      <NavigationButton
        testId={id}
        title={t(title)}
        rightIcon={icons.icon_chevron_right_small}
        countOfNotifications={count}
        onClick={onPress}
      />
    </CardSticker>
  ));
