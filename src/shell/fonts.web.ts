/** The same fonts as on phones, in the browsers' format and with Latin letters only. */
export const appFonts = {
  'Dazo-Bold': require('../assets/fonts/web/Dazo-Bold.woff2'),
  'Dazo-BoldItalic': require('../assets/fonts/web/Dazo-BoldItalic.woff2'),
  'Montserrat-Regular': require('../assets/fonts/web/Montserrat-Regular.woff2'),
  'Montserrat-Medium': require('../assets/fonts/web/Montserrat-Medium.woff2'),
  'Montserrat-SemiBold': require('../assets/fonts/web/Montserrat-SemiBold.woff2'),
  'Montserrat-Bold': require('../assets/fonts/web/Montserrat-Bold.woff2'),
};
