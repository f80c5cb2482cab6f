/**
 * Texts for sharing a restaurant, the same for both regions.
 */
export const branch = {
  shareRestaurantDetailsTitle: 'ZOR',
  shareRestaurantDetailsDescription: 'Check out this ZOR restaurant ',
};
