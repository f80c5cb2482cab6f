export { checkIfLocationPrecise } from '../../domain/restaurant/distances';
export { getVersionAndPlatformData } from '../../platform/config/versionAndPlatform';
export * from '../../ui/testId';
