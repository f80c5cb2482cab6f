/*
 * Runs the favourites through the started app and the local back end, from dispatched actions to
 * the state. Besides saving, renaming and deleting, it covers the races: answers that arrive after
 * a sign-out, for another member, or after a change that was made in the meantime. Delayed rules
 * set the order of the answers, and each test waits on the state or on the requests before it goes
 * on.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { sampleCart } from '../../../../../test/sampleCart';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { isFavouriteItem } from '../../domain/favourite/favouriteMatch';
import {
  addFavouritePayload,
  updateFavouritePayload,
} from '../../domain/favourite/favouritePayload';
import { authActions } from '../auth/slice';
import { MenuActions } from '../menu/slice';
import { favouriteActions } from './slice';

const backEnd = startLocalBackEnd();

/**
 * Waits for the sign-in before it asks for the favourites, and for the mapped cart lines before it
 * returns. Tests can therefore read a first favourite at once.
 */
const startAsMember = async () => {
  const app = await startOrderingApp();
  app.store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
  await until(() => app.state().login.isAuthSuccess);
  app.store.dispatch(favouriteActions.getFavourite());
  await until(() => app.state().favourite.favouriteCartItems.length > 0);
  return { ...app, favourites: () => app.state().favourite };
};

it('saves a cart line, finds it again and deletes it', async () => {
  const app = await startAsMember();
  const { kidsMeal } = sampleCart(app.menu);
  // Reads the state anew on each call, so it can serve as the condition of a wait.
  const isSaved = () => isFavouriteItem(kidsMeal, app.favourites().favouriteCartItems);
  expect(isSaved()).toBe(false);

  app.store.dispatch(favouriteActions.createFavourite(addFavouritePayload(kidsMeal, 'Kids')));
  await until(isSaved);
  // The favourite that the member starts with, and the new one.
  expect(app.favourites().favouriteMenuItems).toHaveLength(2);

  // The id is looked up by label, since the payload that was sent is not the entry that came back.
  const { favouriteId } = app.favourites().favourites.find(({ label }) => label === 'Kids')!;
  app.store.dispatch(favouriteActions.deleteFavourite(favouriteId!));
  await until(() => !isSaved());
  expect(app.favourites()).toMatchObject({ isUpdateLoading: false, isCRUDFavouriteError: false });
});

it('changes the label alone, whatever the line on the screen is', async () => {
  const app = await startAsMember();
  const [stored] = app.favourites().favourites;
  const [{ favouriteId, cartItem }] = app.favourites().favouriteCartItems;
  // Differs from the stored favourite in quantity, name and modifiers, so anything sent from the
  // screen would show up in the final comparison.
  const onScreen = { ...cartItem, quantity: 3, name: undefined, addModifier: [] };
  app.store.dispatch(
    favouriteActions.renameFavourite(updateFavouritePayload(favouriteId, 'New', onScreen)),
  );
  await until(() => !app.favourites().isUpdateLoading);
  // The dispatch sets `isLoading` at once, so the wait below can't end before a new list has come
  // from the back end.
  app.store.dispatch(favouriteActions.getFavourite());
  await until(() => !app.favourites().isLoading);
  expect(app.favourites().favourites[0]).toEqual({ ...stored, label: 'New' });
});

it('takes back a label that could not be saved, and says so', async () => {
  const app = await startAsMember();
  const [{ favouriteId, label, cartItem, vuviItem }] = app.favourites().favouriteCartItems;
  const line = { ...cartItem, vuviItem: vuviItem ?? undefined };
  // The heading in the body is what the member must get to read, in place of the default text.
  backEnd.addRule({ method: 'PATCH', path: 'favourites', status: 500, body: { heading: 'NOPE' } });

  app.store.dispatch(
    favouriteActions.renameFavourite(updateFavouritePayload(favouriteId, 'New', line)),
  );
  // The reducer writes the new label before the request is answered.
  expect(app.favourites().favourites[0].label).toBe('New');
  // The saga loads the list again first and reports afterwards. The report ends `isUpdateLoading`,
  // so the old label and the message are both there once this wait is over.
  await until(() => !app.favourites().isUpdateLoading);
  expect(app.favourites()).toMatchObject({
    isCRUDFavouriteError: true,
    crudFavouriteErrorMessage: 'NOPE',
    favourites: [{ label }],
  });
});

it('lists no favourite any more that was gone before it was deleted here', async () => {
  const app = await startAsMember();
  const [{ favouriteId }] = app.favourites().favourites;
  // The favourite is really removed and the answer is still a 404, as if another device had been
  // quicker.
  backEnd.addRule({ method: 'DELETE', path: 'favourites', after: true, status: 404 });
  app.store.dispatch(favouriteActions.deleteFavourite(favouriteId!));
  // This flag is set after the reload, so the empty list can be checked straight away.
  await until(() => app.favourites().isCRUDFavouriteError);
  expect(app.favourites()).toMatchObject({ isLoading: false, favouriteCartItems: [] });
});

it("drops a member's favourites that arrive after the sign-out", async () => {
  const app = await startAsMember();
  // The delay leaves time to sign out while the answer is under way.
  backEnd.addRule({ method: 'GET', path: 'favourites', after: true, delayMs: 50 });
  // Forgets the requests of the sign-in, so that the count of 1 below means the new list request.
  backEnd.clearRequests();
  app.store.dispatch(favouriteActions.getFavourite());
  await until(() => backEnd.requests().length === 1);
  app.store.dispatch(authActions.logoutCurrentDevice());
  // Without this wait the check would pass before the late answer had a chance to do harm.
  await allAnswered();
  expect(app.favourites()).toMatchObject({ favourites: [], isLoading: false });
});

it("never maps one member's favourites onto the next one's menu", async () => {
  const app = await startAsMember();
  // The list asked for after the menu's arrival is held back for 100 ms, long enough for the next
  // member to sign in.
  backEnd.addRule({ method: 'GET', path: 'favourites', after: true, delayMs: 100 });
  app.store.dispatch(MenuActions.getMenuStructure({ storeId: 12 }));
  // The second request is the reload; the first one came from the start of the app.
  await until(() => backEnd.requestsTo('menu/1/12').length === 2 && !app.state().menu.loading);
  app.store.dispatch(authActions.logoutCurrentDevice());
  app.store.dispatch(authActions.login({ username: 'fresh@example.com', password: 'Passw0rd1' }));
  await until(() => app.state().login.isAuthSuccess);
  await allAnswered();
  // The next member has no favourites, so a cart line here could only be the previous member's.
  // The menu must still count as mapped.
  expect(app.favourites()).toMatchObject({
    favouriteCartItems: [],
    isFavouriteMenuAvailable: true,
  });
});

it('keeps a change from a list that was asked for before it, or cannot be loaded after it', async () => {
  const app = await startAsMember();
  const [{ favouriteId, cartItem }] = app.favourites().favouriteCartItems;
  // The list is asked for before the rename and answers after 30 ms, while the rename takes 100
  // ms. Taken over, that list would put the old label back on the screen.
  backEnd.addRule({ method: 'GET', path: 'favourites', after: true, delayMs: 30 });
  backEnd.addRule({ method: 'PATCH', path: 'favourites', after: true, delayMs: 100 });
  backEnd.clearRequests();
  app.store.dispatch(favouriteActions.getFavourite());
  await until(() => backEnd.requests().length === 1);
  app.store.dispatch(
    favouriteActions.renameFavourite(updateFavouritePayload(favouriteId, 'New', cartItem)),
  );
  // Collects the label after every state change. A single flicker back to the old one would add a
  // second entry to the set.
  const shown = new Set<string | undefined>();
  app.store.subscribe(() => shown.add(app.favourites().favourites[0]?.label));
  await allAnswered();
  expect([...shown]).toEqual(['New']);
  expect(app.favourites().favouriteCartItems[0].label).toBe('New');

  // The delete succeeds but the reload after it fails, so the favourite must already have left the
  // local list.
  backEnd.addRule({ method: 'GET', path: 'favourites', status: 500 });
  app.store.dispatch(favouriteActions.deleteFavourite(favouriteId!));
  await until(() => app.favourites().isError);
  const left = app.favourites().favouriteCartItems.map((favourite) => favourite.favouriteId);
  expect(left).not.toContain(favouriteId);
});
