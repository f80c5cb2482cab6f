/*
 * Stubs the system's links and keeps the open function handed to them, so the test can play a link
 * from outside and compare its reports with those of openURL.
 */
import { attribution } from '.';

let openFromOutside: (url: string) => void;
jest.mock('./systemLinks', () => ({
  hearSystemLinks: (open: (url: string) => void) => {
    openFromOutside = open;
  },
  forgetStartLink: jest.fn(),
}));

it('reports links from outside and from inside alike, until nobody listens', () => {
  const reports: unknown[] = [];
  const unsubscribe = attribution.subscribe({
    onOpenStart: (report) => reports.push(report),
    onOpenComplete: (report) => reports.push(report),
  });
  const report = (uri: string) => [{ uri }, { error: null, params: { '+non_branch_link': uri } }];

  openFromOutside('dedori://Menu');
  attribution.openURL('dedori://Cart');
  expect(reports).toEqual([...report('dedori://Menu'), ...report('dedori://Cart')]);

  unsubscribe();
  attribution.openURL('dedori://Cart');
  // Two links gave two reports each; the one opened after unsubscribing waits in the early queue
  // and adds none.
  expect(reports).toHaveLength(4);
});
