/** What follows "://" in a link of the app's scheme: the path and its query. */
export const extractPathFromUrl = (link: string) => link.split('://')[1] ?? '';

export const removeQueriesFromUrl = (address?: string) => address?.split('?')[0];
