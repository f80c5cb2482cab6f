import { useAppSelector } from '@zor/common/data/store/hooks';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import { FormPage } from '../FormPage';
import { useSocialLanding } from './useSocialLanding';

/** Where a customer arrives from the page of an identity provider. */
export function SocialContainer() {
  const isBusy = useSocialLanding();
  const error = useAppSelector((state) => state.social.isError);
  return (
    <View style={{ flex: 1 }}>
      {!isBusy && error && (
        <FormPage onGoBack={() => navigate('Login', { loginNavigatesTo: 'Home' })}>
          <ErrorView heading={error.heading} message={error.message} />
        </FormPage>
      )}
      <LoadingScreen fullscreen loading={isBusy} />
    </View>
  );
}
