import { images } from '@zor/common/ui/artwork/images';
import { Accordion } from '@zor/common/ui/content/Accordion';
import { AllergenStatement } from '@zor/common/ui/content/AllergenStatement';
import { Badge, BadgeSizes } from '@zor/common/ui/content/Badge';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { FeaturedTag } from '@zor/common/ui/content/FeaturedTag';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { UserProfileName } from '@zor/common/ui/content/UserProfileName';
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { errorStyle } from '@zor/common/ui/theme/styles';
import { Typography } from '@zor/common/ui/theme/typography';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './Sample';

const row = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

export const ContentSection = () => {
  const [open, setOpen] = useState<string | undefined>('extras');
  const toggle = (id: string | undefined, expand: boolean) => setOpen(expand ? undefined : id);
  const [links, setLinks] = useState(0);
  return (
    <>
      <Sample name="Accordion: open and closed, with and without a subtitle">
        <Accordion title="Extras" id="extras" expand={open === 'extras'} onExpandChanged={toggle}>
          <AppText style={{ padding: 16 }}>Cheese, jalapeños, guacamole</AppText>
        </Accordion>
        <Accordion
          title="Choose your filling"
          subTitle="Please choose one"
          subTitleStyle={errorStyle.caption}
          id="filling"
          expand={open === 'filling'}
          onExpandChanged={toggle}
        >
          <AppText style={{ padding: 16 }}>Chicken, beef, beans</AppText>
        </Accordion>
      </Sample>
      <Sample name={`AllergenStatement, opened ${links} times`}>
        <AllergenStatement
          statement={t('OrderStatus:allergenCopy')}
          label={t('OrderStatus:allergenLabel')}
          onOpenLink={() => setLinks(links + 1)}
        />
      </Sample>
      <Sample name="Badge: count, above 9, limit 2, dot, sizes">
        <View style={row}>
          <Badge label={3} />
          <Badge label={12} />
          <Badge label={12} labelFormatterLimit={2} />
          <Badge size={BadgeSizes.extraSmall} />
          <Badge size={BadgeSizes.large} label={7} backgroundColor={CommonColors.starburst} />
        </View>
      </Sample>
      <Sample name="CardSticker: curved, square at the bottom">
        <View style={{ gap: 24 }}>
          {[true, false].map((rounded) => (
            <View key={String(rounded)} style={{ height: 64 }}>
              <CardSticker roundedBottomBorder={rounded}>
                <AppText style={{ padding: 16 }}>Content on a card</AppText>
              </CardSticker>
            </View>
          ))}
        </View>
      </Sample>
      <Sample name="FeaturedTag">
        <View style={row}>
          <FeaturedTag label="New" />
          <FeaturedTag label="Limited time" />
        </View>
      </Sample>
      <Sample name="GradientLine">
        <GradientLine />
      </Sample>
      <Sample name="MenuImage">
        <MenuImage
          source={images.no_image_available_menu}
          resizeMode="cover"
          style={{ width: 110, height: 88, borderRadius: 8 }}
        />
      </Sample>
      <Sample name="UserProfileName">
        <View style={{ gap: 8 }}>
          <UserProfileName firstName="ana" lastName="Moreno" />
          <UserProfileName firstName="Maximiliana" lastName="Featherstonehaugh-Smith" />
        </View>
      </Sample>
      <AppText style={Typography.captionTwo}> </AppText>
    </>
  );
};
