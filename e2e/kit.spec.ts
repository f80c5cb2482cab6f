/*
 * Tries the building blocks of the interface in the gallery, and a product sheet on the real menu:
 * focus in dialogs, use by keyboard, turning of carousels and the fitting of a title. The gallery
 * picks its section from the address, so each test opens the one it needs. Carousels are told
 * apart by their position on the page, and the label of a button beside them tells which slide
 * they are at and which was pressed.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './app';

test('a dialog holds the focus, closes with Escape and gives the focus back', async ({ page }) => {
  await page.goto('/gallery?section=dialogs');
  const opener = page.getByRole('button', { name: 'Sheet', exact: true });
  await opener.press('Enter');
  const sheet = page.getByRole('dialog', { name: 'Sheet' });
  await sheet.getByRole('button', { name: 'Ask first' }).press('Enter');
  const question = page.getByRole('dialog', { name: 'Sure?' });
  await expect(question).toBeFocused();
  // The focus starts on the dialog itself, so the first Tab leads to its first control, the close
  // button.
  await page.keyboard.press('Tab');
  await expect(question.getByRole('button', { name: 'Close', exact: true })).toBeFocused();

  // Two dialogs are open, one above the other. Each Escape may close just the upper one and has to
  // return the focus to the button that opened it.
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  await expect(sheet.getByRole('button', { name: 'Ask first' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(opener).toBeFocused();
});

test('choices and fields can be used by keyboard alone', async ({ page }) => {
  await page.goto('/gallery?section=choice');
  const cheese = page.getByRole('checkbox', { name: 'Cheese' }).first();
  await cheese.press('Space');
  await expect(cheese).not.toBeChecked();
  const join = page.getByRole('switch', { name: 'Join' });
  await join.press('Enter');
  await expect(join).toBeChecked();

  await page.goto('/gallery?section=form&region=US');
  const birthday = page.getByRole('textbox', { name: 'Birthday MM/DD/YYYY (Optional)' });
  // Typed key by key, since fill would set the value in one go. No month starts with 2, so the 2
  // becomes 02; 31 and 1990 follow. The field puts the digits in place and leaves 02/31 standing.
  await birthday.pressSequentially('2311990');
  await expect(birthday).toHaveValue('02/31/1990');
});

/** Pulls the slide before the first one into sight. */
async function swipeBack(page: Page, carousel: Locator) {
  await carousel.scrollIntoViewIfNeeded();
  const { x, y } = (await carousel.boundingBox())!;
  // The mouse goes down 100 px from the left edge and is drawn 220 px to the right. The eight
  // steps produce moves in between, as a finger would, instead of one jump.
  await page.mouse.move(x + 100, y + 110);
  await page.mouse.down();
  await page.mouse.move(x + 320, y + 110, { steps: 8 });
  await page.mouse.up();
}

test('a carousel follows the finger and loops', async ({ page }) => {
  await page.goto('/gallery?section=carousel');
  const carousel = page.getByTestId('base-carousel').nth(2);
  await swipeBack(page, carousel);
  // Going back from slide 1 has to lead round to the last one, slide 5.
  await expect(page.getByRole('button', { name: /^Next, at 5/ })).toBeVisible();

  // The slide reached by looping has to take a press like the others.
  await carousel.getByRole('button', { name: 'Slide 5' }).press('Enter');
  await expect(page.getByRole('button', { name: 'Next, at 5, pressed Slide 5' })).toBeVisible();
});

test('two fingers on a trackpad turn a carousel by one slide, however far they roll', async ({
  page,
}) => {
  await page.goto('/gallery?section=carousel');
  const carousel = page.getByTestId('base-carousel').nth(2);
  await carousel.hover();
  // Five wheel events of one roll, rising and fading, add up to 202 px sideways. Together they may
  // turn the carousel by one slide only, from 1 to 2.
  for (const deltaX of [4, 60, 90, 40, 8]) await page.mouse.wheel(deltaX, 1);
  await expect(page.getByRole('button', { name: /^Next, at 2/ })).toBeVisible();
});

test('a drag across a single slide is no press on it', async ({ page }) => {
  await page.goto('/gallery?section=carousel');
  const slide = page.getByRole('button', { name: 'Slide 1' }).first();
  // The drag covers 79 px but starts and ends on the same slide, so the browser reports a click at
  // its end, which must not count as a press.
  await slide.dragTo(slide, { sourcePosition: { x: 20, y: 9 }, targetPosition: { x: 99, y: 9 } });
  await expect(page.getByRole('button', { name: 'pressed Slide 1' })).toBeHidden();
  // A plain click afterwards shows that presses still get through and that the label looked for
  // above is the right one.
  await slide.click();
  await expect(page.getByRole('button', { name: 'pressed Slide 1' })).toBeVisible();
});

test('the last slide that is left stands at its place', async ({ page }) => {
  await page.goto('/gallery?section=carousel');
  await swipeBack(page, page.getByTestId('base-carousel').nth(1));
  await expect(page.getByRole('button', { name: /^Next, at 2/ })).toBeVisible();
  // The swipe back has led from slide 1 to slide 2, the last. When that one is taken away, slide 1
  // has to move into sight completely, which is what a ratio of 1 demands.
  await page.getByRole('button', { name: 'One less' }).nth(1).click();
  await expect(page.getByRole('button', { name: 'Slide 1' }).nth(1)).toBeInViewport({ ratio: 1 });
});

test('a title shrinks until no letter is cut, at every width', async ({ page }) => {
  await page.goto('/gallery?section=header');
  const title = page.getByText('Notifications and marketing', { exact: true });
  const overhang = () =>
    title.evaluate((element) => {
      // A range around the contents measures the letters themselves, even where the element cuts
      // them off. The difference to the element's box is the part that is cut, in fractions of a
      // pixel.
      const letters = document.createRange();
      letters.selectNodeContents(element);
      return letters.getBoundingClientRect().width - element.getBoundingClientRect().width;
    });
  // Goes through sixty widths, 360 to 419 px, because a title may fit at one and be cut at the
  // next. The short polling interval keeps so many rounds quick.
  for (let width = 360; width < 420; width += 1) {
    await page.setViewportSize({ width, height: 800 });
    await expect.poll(overhang, { intervals: [20] }).toBeLessThan(0.1);
  }

  await page.setViewportSize({ width: 360, height: 800 });
  await title.evaluate(async (element) => {
    // While #root is not displayed, everything in it measures 0 wide. The font event asks for a
    // new fitting in just that state, and the 100 ms give it time to run. Once shown again, the
    // title still has to fit.
    const page = element.closest<HTMLElement>('#root')!;
    page.style.display = 'none';
    document.fonts.dispatchEvent(new Event('loadingdone'));
    await new Promise((resolve) => setTimeout(resolve, 100));
    page.style.display = '';
  });
  await expect.poll(overhang).toBeLessThan(0.1);
});

test('a sheet holds the focus, closes with Escape and gives the focus back', async ({ page }) => {
  await page.goto('/Menu?storeId=12');
  const tile = page.getByRole('button', { name: /Lemonade/ }).first();
  await tile.press('Enter');
  const add = page.getByTestId('PrimaryAddItemToCartButton');
  await expect(add).toBeVisible();
  for (let press = 0; press < 3; press += 1) await page.keyboard.press('Tab');
  await expect(add).toBeFocused();
  // The focus stands on the add button, and three steps backwards have to end on it again, which
  // shows that it goes round within the sheet. Another focusable control in the sheet would need
  // another count.
  for (let press = 0; press < 3; press += 1) await page.keyboard.press('Shift+Tab');
  await expect(add).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(add).toBeHidden();
  await expect(tile).toBeFocused();
});
