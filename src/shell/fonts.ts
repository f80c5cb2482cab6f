/** Under the names that the text styles use; iOS also finds the fonts of animations by them. */
export const appFonts = {
  'Dazo-Bold': require('../assets/fonts/Dazo-Bold.ttf'),
  'Dazo-BoldItalic': require('../assets/fonts/Dazo-BoldItalic.ttf'),
  'Montserrat-Regular': require('../assets/fonts/Montserrat-Regular.ttf'),
  'Montserrat-Medium': require('../assets/fonts/Montserrat-Medium.ttf'),
  'Montserrat-SemiBold': require('../assets/fonts/Montserrat-SemiBold.ttf'),
  'Montserrat-Bold': require('../assets/fonts/Montserrat-Bold.ttf'),
};
