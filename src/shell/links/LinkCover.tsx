import { StyleSheet, View } from 'react-native';

import { BlankPage } from '../../navigation/BlankPage';

/** Lies over the app until a link is followed. */
export const LinkCover = ({ isShown }: { isShown: boolean }) =>
  isShown && (
    <View style={StyleSheet.absoluteFill}>
      <BlankPage />
    </View>
  );
