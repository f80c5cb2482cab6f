/** The restaurant maps show no other businesses. */
export const mapStyle = [{ featureType: 'poi.business', stylers: [{ visibility: 'off' }] }];
