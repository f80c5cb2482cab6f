/*
 * Renders the search field and decides when typing starts a search. Text and focus belong to the
 * parent; the field reports each change and shows what comes back.
 */
import { t } from '@zor/common/texts';
import { SearchTextInput } from '@zor/common/ui/form/SearchTextInput';
import { View } from 'react-native';

interface StoreSearchProps {
  searchText: string;
  setSearchText: (text: string) => void;
  isFocused: boolean;
  setFocused: (isFocused: boolean) => void;
  /**
   * Also called with an empty text, so it has to treat that as the end of a search.
   */
  handleStoreSearch: (text: string) => void;
  onClearSearch: () => void;
}

/** Fewer letters find nothing useful by themselves. */
const SHORTEST_SEARCH = 3;

export function StoreSearch({
  searchText,
  setSearchText,
  isFocused,
  setFocused,
  handleStoreSearch,
  onClearSearch,
}: StoreSearchProps) {
  const handleChangeText = (text: string) => {
    setSearchText(text);
    // "ab" is only stored, "abc" is searched, and an empty text goes through to undo the last
    // search. Submitting by onSearch skips this limit, so a short text can still be searched on
    // purpose.
    if (!text || text.length >= SHORTEST_SEARCH) handleStoreSearch(text);
  };
  return (
    <View style={{ flex: 1 }}>
      <SearchTextInput
        placeHolder={t('StoreSearch:searchPlaceholder')}
        value={searchText}
        onChangeText={handleChangeText}
        isFocused={isFocused}
        setFocused={setFocused}
        onSearch={() => handleStoreSearch(searchText)}
        onClear={() => {
          // Goes through the same path as deleting the text by hand, and only then tells the
          // parent that the search was cleared.
          handleChangeText('');
          onClearSearch();
        }}
      />
    </View>
  );
}
