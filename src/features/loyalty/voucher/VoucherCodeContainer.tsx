import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { Colors } from '@zor/common/ui/theme/palette';
import { StatusBar } from 'react-native';

import { goBack } from '../../../navigation/navigate';
import { useVoucherCode } from './useVoucherCode';
import { VoucherCode } from './VoucherCode';

export function VoucherCodeContainer() {
  const voucher = useVoucherCode();
  return (
    <>
      <StatusBar
        // iOS shows a sheet, with the dark app behind its upper edge.
        barStyle={operatingSystem.name === 'ios' ? 'light-content' : 'dark-content'}
        backgroundColor={Colors.white}
      />
      <VoucherCode
        {...voucher}
        title={t('Loyalty:addPromoCode')}
        placeHolder={t('Loyalty:enterPromoCode')}
        buttonName={t('Loyalty:applyCode')}
        onClose={goBack}
      />
    </>
  );
}
