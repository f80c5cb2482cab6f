import firstScripts from './firstScripts';

const script = (name: string, ...lines: string[]) => ({
  type: 'js',
  filename: `_expo/static/js/${name}-0a1b.js`,
  source: lines.join('\n'),
  metadata: {},
});

it('leaves the script of a phone as it is', () => {
  const phone = script('ios/index', '__d(function(){},1,[]);');
  expect(firstScripts([phone])).toEqual([phone]);
});

const mapRemarks = ['//# sourceMappingURL=/some.js.map', '//# debugId=c0de'];

/** A build whose menu needs module 2 at once and 3 later; 2 needs 4. */
const webBuild = (ending: string[], last = '__d(function(){},4,[]);') => [
  script(
    'web/MenuContainer',
    '__d(function(){},1,{"0":2,"1":3,"paths":{"3":"/3.js"}});',
    ...ending,
  ),
  script('web/StoreDetailsContainer', '__d(function(){},5,[]);', ...ending),
  script('web/__common', '__d(function(){},2,[4]);', '__d(function(){},3,[]);', last, ...ending),
];

it.each([
  ['without', []],
  ['with', mapRemarks],
])('puts all that a linked menu needs at once into its script %s source maps', (_, ending) => {
  const scripts: ReturnType<typeof script>[] = firstScripts(webBuild(ending));
  const menu = scripts.find(({ filename }) => filename.includes('linkedMenu'));
  expect(menu?.source.match(/(?<=\},)\d/g)).toEqual(['1', '2', '4']);
  expect(menu?.source).not.toContain('some.js.map');
});

it('ends an export with a module that it cannot read', () => {
  expect(() => firstScripts(webBuild([], '__d(function(){},four,[]);'))).toThrow(/__common-0a1b/);
});
