/*
 * Tests which language is in force, where a text is taken from and how values are put into it.
 */
import { currentLanguage, OrderManagementTexts, setLanguage, t, textsOf, type TextKey } from '.';

// The language is shared module state; left at US, it would decide the texts of the next test.
afterEach(() => setLanguage('AU'));

it.each([undefined, '', 'NZ'])('keeps the language when the region is %p', (region) => {
  setLanguage('US');
  setLanguage(region);
  expect(currentLanguage()).toBe('US');
});

it('takes the text of the region, else the Australian one, else the key', () => {
  expect(t('OrderManagement:energyUnit')).toBe('kJ');
  setLanguage('US');
  expect(t('OrderManagement:energyUnit')).toBe('cal');
  // The American sign-in table leaves this key out, so the text shows the fallback at work.
  expect(t('LoginRegistration:passwordDescFive')).toBe('No white space');
  expect(t('Loyalty:unheardOf' as TextKey)).toBe('unheardOf');
});

it('inserts values as they are', () => {
  expect(t('Loyalty:availableDollarsLabel', { dollars: '12.50' })).toBe('$12.50 available');
  expect(t('Loyalty:pointsConversion', { points: 150, loyaltyConversionRate: 10 })).toBe(
    '150 Points = ZOR$10',
  );
  // In a replacement string `$&` would mean the matched text, and a second pass would fill the
  // braces inside the value; neither may happen.
  expect(t('Dashboard:accountLoggedTitle', { userName: '$& <{{userName}}>' })).toBe(
    'Hola, $& <{{userName}}>!',
  );
});

it('reads the American table directly for every region but Australia', () => {
  const title = (region: string) =>
    textsOf(OrderManagementTexts, region).bundleMultipartCustomizeSectionTitle;
  expect(['AU', 'US', 'NZ'].map(title)).toEqual([
    'CUSTOMISE MEAL',
    'CUSTOMIZE MEAL',
    'CUSTOMIZE MEAL',
  ]);
});
