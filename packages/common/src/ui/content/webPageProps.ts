/**
 * The address a page is loaded from and its spoken name.
 */
export type WebPageProps = { address: string; title: string };
