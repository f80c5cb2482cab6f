/*
 * Shows the content components side by side in their variants: accordions, allergen statement,
 * badges, cards, tags, a line, menu images and user names. Most of them just get fixed props. The
 * section holds state for two of them, the title of the open accordion and the number of times the
 * allergen link was opened.
 */
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { Accordion } from '@zor/common/ui/content/Accordion';
import { AllergenStatement } from '@zor/common/ui/content/AllergenStatement';
import { Badge, BadgeSizes } from '@zor/common/ui/content/Badge';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { FeaturedTag } from '@zor/common/ui/content/FeaturedTag';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { UserProfileName } from '@zor/common/ui/content/UserProfileName';
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { errorStyle } from '@zor/common/ui/theme/styles';
import { CommonTypography } from '@zor/common/ui/theme/typography';
import { useState } from 'react';
import { View } from 'react-native';

import { Row, Sample } from './Sample';

/**
 * The titles serve as React keys, as accordion ids and as the value compared with `open`, so no
 * two may be equal. An entry with `isWrong` gets the error caption style for its subtitle; the
 * others pass no style.
 */
const accordions = [
  { title: 'Extras' },
  { title: 'Choose your filling', subTitle: 'Required', isWrong: true },
  { title: 'Anything else that you would like to have in it', subTitle: 'Up to 3' },
];
/**
 * One frame for the three menu images, the first taken from `images` and the others given as
 * paths, so that they can be compared at the same size.
 */
const picture = { width: 110, height: 88, borderRadius: 8 };

/**
 * The three smallest badges have no label, while medium and large carry a 7. In the card sample
 * `String(rounded)` is needed because a boolean is not a valid type for a React key. The first
 * user name is written in lower case to show what the component does with its letters, and the
 * last one leaves out `lastName`.
 */
export const ContentSection = () => {
  // A single title, so at most one accordion is open; undefined means that all are closed.
  const [open, setOpen] = useState<string | undefined>('Extras');
  // `expand` is taken as the state before the press, so true closes and false opens. With Extras
  // open, ('Extras', true) closes it, while ('Choose your filling', false) opens that one and
  // thereby closes Extras.
  const toggle = (id: string | undefined, expand: boolean) => setOpen(expand ? undefined : id);
  // Shown in the name of the sample, so a press on the link has a visible effect without leaving
  // the page.
  const [links, setLinks] = useState(0);
  return (
    <>
      <Sample name="Accordion: open, closed, in error, long" gap={0}>
        {accordions.map(({ title, subTitle, isWrong }) => (
          <Accordion
            key={title}
            id={title}
            title={title}
            subTitle={subTitle}
            subTitleStyle={isWrong && errorStyle.caption}
            expand={open === title}
            onExpandChanged={toggle}
          >
            <AppText style={[CommonTypography.body, { padding: 16 }]}>Chicken, beef, beans</AppText>
          </Accordion>
        ))}
      </Sample>
      <Sample name={`AllergenStatement, opened ${links} times`}>
        <AllergenStatement
          statement={t('OrderStatus:allergenCopy')}
          label={t('OrderStatus:allergenLabel')}
          onOpenLink={() => setLinks(links + 1)}
        />
      </Sample>
      <Sample name="Badge: count, above 9, limit 2, text, dot, sizes">
        <Row>
          <Badge label={3} />
          <Badge label={12} />
          <Badge label={12} labelFormatterLimit={2} />
          <Badge label="New" />
          {[BadgeSizes.smallest, BadgeSizes.extraSmall, BadgeSizes.small].map((size) => (
            <Badge key={size} size={size} />
          ))}
          <Badge size={BadgeSizes.medium} label={7} />
          <Badge size={BadgeSizes.large} label={7} backgroundColor={CommonColors.starburst} />
        </Row>
      </Sample>
      <Sample name="CardSticker: curved, square at the bottom" gap={24}>
        {[true, false].map((rounded) => (
          <View key={String(rounded)} style={{ height: 56 }}>
            <CardSticker roundedBottomBorder={rounded}>
              <AppText style={[CommonTypography.body, { padding: 16 }]}>Content on a card</AppText>
            </CardSticker>
          </View>
        ))}
      </Sample>
      <Sample name="FeaturedTag">
        <Row>
          <FeaturedTag label="New" />
          <FeaturedTag label="For a limited time" />
        </Row>
      </Sample>
      <Sample name="GradientLine">
        <GradientLine />
      </Sample>
      <Sample name="MenuImage: of the app, loaded, not to be had">
        <Row>
          <MenuImage source={images.no_image_available_menu} style={picture} />
          <MenuImage source="/favicon.ico" resizeMode="contain" style={picture} />
          <MenuImage source="/missing.png" style={picture} />
        </Row>
      </Sample>
      <Sample name="UserProfileName: plain, long, first name only">
        <UserProfileName firstName="ana" lastName="Moreno" />
        <UserProfileName firstName="Maximiliana" lastName="Featherstonehaugh-Smith" />
        <UserProfileName firstName="Ana" />
      </Sample>
    </>
  );
};
