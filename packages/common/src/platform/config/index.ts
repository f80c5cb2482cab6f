export { AppSettings } from './appSettings';
export { getConfig, type BuildValues } from './buildValues';
export { RuntimeConfig } from './runtimeConfig';
