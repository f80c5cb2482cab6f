/** Runs in the browser. The answer's content is there at once for whoever asks for it later. */
const askForFlags = async (address) => {
  const answer = await fetch(address);
  if (!answer.ok) return undefined;
  const flags = await answer.json();
  return Object.assign(answer, { json: () => flags });
};

const flagHost = process.env.EXPO_PUBLIC_WEB_GROWTHBOOK_API_HOST || 'http://localhost:4010';
const flagKey = process.env.EXPO_PUBLIC_WEB_GROWTHBOOK_CLIENT_KEY ?? 'sdk-local';
const flagAddress = `${flagHost}/api/features/${flagKey}`;

/** No screen shows without the flags: the small script that comes first asks for them. */
const askEarly = flagKey
  ? `var flagsAnswer = (${askForFlags})(${JSON.stringify(flagAddress)}).catch(() => {});`
  : '';

/** Browsers that know this remark compile all of a script in the background while it loads. */
const remark = '//# allFunctionsCalledOnLoad\n';

/** Most of the app's first script runs before the first screen. Its halves are compiled side by side. */
const inHalves = ({ filename, source, ...script }) => {
  const middle = source.indexOf('\n__d(', source.length / 2) + 1;
  const first = source.slice(0, middle);
  // Each line stays where the source map has it.
  const emptyLines = first.replace(/.+/g, '');
  const mapAddress = /\n\/\/# [^]*$/.exec(source)?.[0] ?? '';
  // Without the first half the second must not begin: modules that have failed once do so for good.
  return [
    {
      ...script,
      filename: filename.replace('index', 'first'),
      source: `${remark}${first}var hasFirstHalf=1${mapAddress}`,
    },
    { ...script, filename, source: `${remark}hasFirstHalf;${emptyLines}${source.slice(middle)}` },
  ];
};

/** Prepares what a browser loads before the first screen. */
module.exports = (artifacts) =>
  artifacts.flatMap((artifact) => {
    const [, name] = /\/web\/(.+)-\w+\.js/.exec(artifact.filename) ?? [];
    if (artifact.type === 'map' && name === 'index') {
      const map = JSON.parse(artifact.source);
      return { ...artifact, source: JSON.stringify({ ...map, mappings: `;${map.mappings}` }) };
    }
    if (artifact.type !== 'js') return artifact;
    if (name === '__expo-metro-runtime') {
      return { ...artifact, source: `${artifact.source}\n${askEarly}` };
    }
    return name === 'index' ? inHalves(artifact) : artifact;
  });
