import { t } from '@zor/common/texts';
import { SearchTextInput } from '@zor/common/ui/form/SearchTextInput';

const nothing = () => {};

/** The chosen address; a press leads back to where it is changed. */
export const AddressField = ({
  address = '',
  onPress,
}: {
  address?: string;
  onPress: () => void;
}) => (
  <SearchTextInput
    value={address}
    placeHolder={t('OrderManagement:searchDeliveryAddressPlaceholder')}
    isFocused={false}
    setFocused={(isFocused) => isFocused && onPress()}
    onChangeText={nothing}
    onSearch={onPress}
    onClear={nothing}
  />
);
