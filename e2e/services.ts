import type { BrowserContext } from '@playwright/test';

/** Outside services as a test sees them. */
export interface Services {
  requests: { url: string; body: string }[];
  /** By the path that is asked for. */
  answers: Record<string, object>;
}

const HOSTS =
  /^https:\/\/(browser-intake-datadoghq\.com|braze\.test|api2\.branch\.io|app\.link|collect\.tealiumiq\.com)\//;

/** Branch answers these in every test; marketing is silent until a test lets it speak. */
const quietAnswers: Record<string, object> = {
  '/v1/open': { session_id: '1', identity_id: '1', browser_fingerprint_id: '1', data: '{}' },
  '/v1/url': { url: 'https://zor.app.link/shared' },
};

export const marketingAnswers: Record<string, object> = {
  '/api/v3/data/': {
    config: { time: 1_700_000_000, content_cards: { enabled: true } },
    triggers: [
      {
        id: 't',
        type: 'inapp',
        trigger_condition: [{ type: 'open' }],
        data: {
          type: 'SLIDEUP',
          message: 'You earned a reward',
          extras: { feed_type: 'rewards' },
          trigger_id: 'm',
        },
      },
    ],
  },
  '/api/v3/content_cards/sync': {
    cards: [
      {
        id: 'tacos',
        tp: 'banner_image',
        i: 'https://braze.test/tacos.png',
        u: 'dedori://RecentOrders',
        e: { feed_type: 'promotion' },
        ca: 1_700_000_000,
        ea: -1,
        ar: 2,
      },
    ],
    full_sync: true,
    last_full_sync_at: 1_700_000_000,
    last_card_updated_at: 1_700_000_000,
  },
};

/** Outside services answer from here: nothing that a test sends leaves the machine. */
export const answerServices = async (context: BrowserContext): Promise<Services> => {
  const services: Services = { requests: [], answers: { ...quietAnswers } };
  await context.route(HOSTS, async (route) => {
    const request = route.request();
    const url = request.url();
    services.requests.push({ url, body: request.postData() ?? '' });
    const { pathname, searchParams } = new URL(url);
    const callback = searchParams.get('callback');
    if (callback) {
      await route.fulfill({ contentType: 'text/javascript', body: `${callback}("1")` });
      return;
    }
    const origin = request.headers().origin ?? '*';
    await route.fulfill({
      headers: {
        'Access-Control-Allow-Origin': origin,
        'Access-Control-Allow-Headers': '*, authorization, content-type, x-braze-api-key',
        'Access-Control-Allow-Methods': '*',
      },
      json: services.answers[pathname] ?? {},
    });
  });
  return services;
};
