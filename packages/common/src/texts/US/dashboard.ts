/*
 * The Australian dashboard texts with the American site's name and link.
 */
import { dashboard as au } from '../AU/dashboard';

export const dashboard: typeof au = {
  ...au,
  zorSite: 'US.ZOR.EXAMPLE',
  ZORsiteLink: 'https://us.zor.example',
};
