import { Linking } from 'react-native';

import { operatingSystem } from '../operatingSystem';

const MAPS_SITE = 'https://www.google.com/maps';

// Blanks stay: the maps apps show the name as it stands in the address.
const escapeName = (name: string) => name.replace(/[%&#+?]/g, encodeURIComponent);

const appAddress = async (point: string, name: string) => {
  const geoAddress = `geo:0,0?q=${point}(${name})`;
  if (operatingSystem.name === 'android') return geoAddress;
  const hasGoogleMaps = await Linking.canOpenURL(`comgooglemaps://?center=${point}`);
  return hasGoogleMaps ? geoAddress : `maps:0,0?q=${name}@${point}`;
};

/** Shows the place in a maps app, else on the maps site; rejects when neither opens. */
export const openMapsApp = async (latitude: number, longitude: number, name: string) => {
  const point = `${latitude},${longitude}`;
  if (operatingSystem.name === 'web') {
    await Linking.openURL(`${MAPS_SITE}/dir/?api=1&destination=${point}`);
    return;
  }
  const searchAddress = `${MAPS_SITE}/search/?api=1&query=${point}&center=${point}`;
  try {
    await Linking.openURL(await appAddress(point, escapeName(name)));
  } catch {
    await Linking.openURL(searchAddress);
  }
};
