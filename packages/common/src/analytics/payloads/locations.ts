export const viewLocationsPayload = (
  previousScreen: string,
  hasLocationServices: 'True' | 'False',
  viewType: string,
) => ({
  previous_screen: previousScreen,
  has_location_services: hasLocationServices,
  view_type: viewType,
});

export const searchLocationsPayload = (
  keyword: string,
  suggestedWord: string,
  viewType: string,
) => ({ keyword, auto_suggest_word: suggestedWord, view_type: viewType });

export const filterLocationsPayload = (filterType: string, viewType: string) => ({
  filter_type: filterType,
  view_type: viewType,
});
