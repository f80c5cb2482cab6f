import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useState } from 'react';
import { View } from 'react-native';

export const DialogsSection = () => {
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const shared = (name: string) => ({
    isVisible: open === name,
    onModalClose: close,
    modalId: name,
  });
  return (
    <View style={{ gap: 16 }}>
      {['Offline', 'Two buttons'].map((name) => (
        <PrimaryBlackButton key={name} buttonName={name} onClick={() => setOpen(name)} />
      ))}
      <ModalWithButton
        {...shared('Offline')}
        image={images.illustration_error}
        title={t('OrderManagement:offlineHeading')}
        messageBold={t('OrderManagement:offlineMessage')}
        primaryButton={{ name: t('OrderManagement:offlineButton'), action: close }}
      />
      <ModalWithButton
        {...shared('Two buttons')}
        title="Leave your order?"
        message="Your cart will be emptied."
        messageBold="This cannot be undone."
        linkText="More about your cart"
        linkPress={() => {}}
        secondaryButton={{ name: 'Keep it', action: close }}
        primaryButton={{ name: 'Leave', action: close }}
      />
    </View>
  );
};
