import { EditMode } from '@zor/common/domain/product/constants';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { ModalWithInput } from '@zor/common/ui/dialog/ModalWithInput';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { ProductHeadingProps } from './productHeading';
import { useFavourite } from './useFavourite';

/** Keeps the product as customised among the member's favourites. */
export function SaveAsFavouriteInputAndModal({
  category,
  name: productName,
  editMode,
  cartItems,
}: Pick<ProductHeadingProps, 'category' | 'name' | 'editMode' | 'cartItems'>) {
  const cartItem = cartItems?.[0];
  const { isMember, isFavourite, save, confirmRemoval } = useFavourite(cartItem);
  const [isNaming, setNaming] = useState(false);
  const [name, setName] = useState(category?.name ?? productName);
  const [isNameMissing, setNameMissing] = useState(false);
  if (!isMember || editMode === EditMode.UPDATE_TACO_ITEM) return null;

  const askForName = () => {
    if (cartItem?.name) setName(cartItem.name);
    setNameMissing(false);
    setNaming(true);
  };
  const changeName = (text: string) => {
    setName(text);
    if (text) setNameMissing(false);
  };
  const submit = () => {
    if (!name) return setNameMissing(true);
    save(name);
    setNaming(false);
  };

  return (
    <View style={styles.container}>
      <SecondaryButton
        buttonName={t(
          isFavourite ? 'Favourite:favouritedButton' : 'Favourite:saveAsFavouriteButton',
        )}
        disable={!cartItem}
        onClick={isFavourite ? confirmRemoval : askForName}
        rightIcon={
          <Image
            source={isFavourite ? icons.icon_like_filled : icons.icon_like}
            style={styles.heart}
            tintColor={cartItem ? undefined : Colors.uiGrey}
          />
        }
      />
      <ModalWithInput
        isVisible={isNaming}
        title={t('Favourite:nameTitle')}
        message={t('Favourite:renameBody')}
        inputLabel={t('Favourite:renameLabel')}
        inputValue={name}
        onTextChange={changeName}
        isInputError={isNameMissing}
        inputErrorMessage={isNameMissing ? t('Favourite:nameError') : ''}
        primaryButton={{ name: t('Favourite:saveButton'), action: submit }}
        onModalClose={() => setNaming(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: Spacing.Light },
  heart: { width: IconSize.Regular, height: IconSize.Regular, marginLeft: Spacing.Thin },
});
