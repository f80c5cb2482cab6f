/** Builds with the same fingerprint get the same updates: none of this is part of the native app. */
module.exports = { sourceSkips: ['ExpoConfigVersions', 'PackageJsonScriptsAll', 'GitIgnore'] };
