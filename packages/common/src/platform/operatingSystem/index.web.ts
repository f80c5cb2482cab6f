/**
 * Gives browsers constant values, so nothing is asked of the platform here.
 */
export const operatingSystem = { name: 'web', version: '' };
