import { animations } from '@zor/common/ui/artwork/animations';
import { Animation } from '@zor/common/ui/animation/Animation';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Sample } from './Sample';

const PHASE = 8000;

export const LoadingSection = () => {
  const [isLoading, setLoading] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setLoading(false), PHASE);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return (
    <>
      <Sample name="LoadingScreen: rotating texts, then a description">
        <View style={{ height: 640, justifyContent: 'flex-end' }}>
          <PrimaryBlackButton
            buttonName="Load for 8 seconds"
            testId="load"
            onClick={() => setLoading(true)}
          />
          <LoadingScreen
            loading={isLoading}
            normalText="Warming the grill||Folding your order||Nearly there"
            description="This takes a little longer than usual"
          />
        </View>
      </Sample>
      <Sample name="every animation" ground="#646464">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {Object.entries(animations).map(([name, source]) => (
            <Animation key={name} source={source} autoPlay loop accessibilityLabel={name} />
          ))}
        </View>
      </Sample>
    </>
  );
};
