import { engagement } from '../platform/engagement';
import { recorder } from '../platform/recorder';
import { tagManagement } from '../platform/tagManagement';
import { Analytics } from './facade';

const analytics = new Analytics();
const sent = () =>
  recorder.calls().map(({ service, operation, values }) => [service, operation, ...values]);

beforeEach(() => {
  tagManagement.addData({ logged_in: true, customer_id: 7 }, 'forever');
  recorder.clear();
});

it('sends a view to both services', () => {
  analytics.trackView('Menu');
  expect(sent()).toEqual([
    ['tagManagement', 'trackView', 'Menu', { logged_in: true, customer_id: 7 }],
    ['engagement', 'logCustomEvent', 'view_screen', { screen: 'Menu' }],
  ]);
});

it('attaches the sign-in state to the tag event only, over the properties of the caller', () => {
  analytics.trackEvent('reorder', { total: '9.50', logged_in: 'yes' });
  expect(sent()).toEqual([
    ['tagManagement', 'trackEvent', 'reorder', { total: '9.50', logged_in: true, customer_id: 7 }],
    ['engagement', 'logCustomEvent', 'reorder', { total: '9.50', logged_in: 'yes' }],
  ]);
});

it('tells an empty record from none', () => {
  analytics.trackEvent('expired_refresh_token', {});
  analytics.trackEvent('expired_refresh_token');
  analytics.trackBrazeEvent('session_start');
  expect(sent().filter(([service]) => service === 'engagement')).toEqual([
    ['engagement', 'logCustomEvent', 'expired_refresh_token', {}],
    ['engagement', 'logCustomEvent', 'expired_refresh_token'],
    ['engagement', 'logCustomEvent', 'session_start'],
  ]);
  expect(recorder.calls('tagManagement')).toHaveLength(2);
});

it('survives a failing service and still tells the other one', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const fail = () => {
    throw new Error('not initialised');
  };
  tagManagement.connect({ initialise: fail, trackView: fail, trackEvent: fail, addData: fail });
  const logCustomEvent = jest.fn();
  engagement.connect({ ...engagement, logCustomEvent });

  analytics.trackEvent('reorder');
  expect(logCustomEvent).toHaveBeenCalledWith('reorder');
});
