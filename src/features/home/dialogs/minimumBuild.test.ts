import { isBuildOutdated } from './minimumBuild';

const required = { minAndroidBuildNumber: 42, miniOSBuildNumber: 7 };

it.each([
  ['android', '41', 'prod', true],
  ['android', '42', 'prod', false],
  ['android', '41', 'dev', false],
  ['ios', '6', 'prod', true],
  ['ios', '', 'prod', true],
  ['web', 'web', 'prod', false],
  ['ios', '1.2.3', 'prod', false],
])('%s build %j of %s is too old: %s', (platform, buildNumber, environment, isOutdated) => {
  expect(isBuildOutdated({ platform, buildNumber, environment }, required)).toBe(isOutdated);
  expect(isBuildOutdated({ platform, buildNumber, environment }, undefined)).toBe(false);
});
