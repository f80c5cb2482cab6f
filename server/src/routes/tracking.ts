/*
 * Answers a delivery's tracking link with a small HTML page that reloads itself every ten seconds.
 * Each load works out the order's status anew, so the title follows the order until the link
 * expires and the reload gets a 410 instead.
 */
import type { FastifyInstance } from 'fastify';
import { ownAddress } from '../http/address';
import { refuse } from '../http/errors';
import { isPlaced, orderStatus } from '../rules/placedOrders';
import type { World } from '../world';

const page = (title: string, number: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<meta http-equiv="refresh" content="10">
<title>Order ${number}</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-content: center; text-align: center;
    font: 18px/1.5 sans-serif; color: #171717; background: #ffeca9 }
  h1 { margin: 0; font-size: 28px }
</style>
<h1>${title}</h1>
<p>Order ${number}</p>
</html>`;

/** The delivery partner's page, which the app shows in a frame. */
export function trackingRoute(app: FastifyInstance, world: World): void {
  app.get<{ Params: { id: string } }>('/tracking/:id', async (request, reply) => {
    const order = world.orders.get(request.params.id);
    // isPlaced must pass before the page is built, because the page shows the number from the
    // order's placement.
    if (!order || !isPlaced(order)) return refuse(404, { message: 'This delivery is unknown.' });
    const { delivery, orderProgressStatus } = orderStatus(world, order, ownAddress(request));
    const expiry = delivery?.trackingUrlExpiresAt;
    // A missing expiry counts as expired. The comparison uses the world's clock, and a link that
    // expires at exactly this moment still works.
    if (!expiry || Date.parse(expiry) < world.clock.now()) {
      return refuse(410, { message: 'This link has expired.' });
    }
    return reply
      .type('text/html; charset=utf-8')
      .send(page(orderProgressStatus.orderProgressDisplayName, order.placement.number));
  });
}
