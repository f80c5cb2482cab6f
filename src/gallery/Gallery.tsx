/*
 * Reads the region and the wanted section from the page's address, then renders the matching
 * entries of `sections`, each below its name as a heading. The providers around them supply the
 * safe area and navigation contexts to components that ask for them. The navigation container is
 * told to leave the document title alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { setRegion } from '@zor/common/domain/region';
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { CommonTypography } from '@zor/common/ui/theme/typography';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { sections } from './sections';

/**
 * Every shared component in every state, for development:
 * /gallery shows all, /gallery?section=buttons&region=US one section with the texts of that region.
 */
export const Gallery = () => {
  const query = new URLSearchParams(globalThis.location.search);
  // Done while rendering, before the sections render, so their texts are already looked up for
  // this region. An effect would come too late for the first render.
  setRegion(query.get('region') ?? undefined);
  // Null or an empty value shows every section. Any other value must equal a name exactly, so an
  // unknown one leaves the page without sections.
  const chosen = query.get('section');
  return (
    <SafeAreaProvider>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <ScrollView contentContainerStyle={{ padding: 16 }} style={{ flex: 1 }}>
          {Object.entries(sections)
            .filter(([name]) => !chosen || name === chosen)
            .map(([name, Section]) => (
              <View key={name} style={{ marginBottom: 32 }}>
                <AppText
                  role="heading"
                  style={[CommonTypography.sectionTitle, { color: CommonColors.midGrey }]}
                >
                  {name}
                </AppText>
                <Section />
              </View>
            ))}
        </ScrollView>
      </NavigationContainer>
    </SafeAreaProvider>
  );
};
