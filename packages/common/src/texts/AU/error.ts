/**
 * Texts for failed requests and unexpected errors, shared by both regions.
 */
export const error = {
  noResponseError: "We couldn't contact ther server, please try again later",
  defaultErrorHeading: 'OOPS... SOMETHING WENT WRONG',
  defaultErrorMessage: 'Please try again or contact support for assistance',
};
