import firstScripts from './firstScripts';

it('leaves the script of a phone as it is', () => {
  const source = '__d(function(){},1,[]);';
  const script = {
    type: 'js',
    filename: '_expo/static/js/ios/index-0a1b.js',
    source,
    metadata: {},
  };
  expect(firstScripts([script])).toEqual([script]);
});
