/*
 * Leads to a delivery address by typing, by a recent address or by the device's position, and
 * passes the result to the next step. Typing waits for a pause, fetches suggestions, and fetches
 * the details of the one that is tapped. The requests share one marker of who is being waited for:
 * starting a new one, typing on or leaving the page replaces the marker, and an older answer is
 * then ignored. Timers are stopped before another way begins, so a delayed search can't take over
 * the marker.
 */
import {
  getAddressAutocomplete,
  getAddressDetails,
  getAddressFromCoordinates,
} from '@zor/common/data/delivery/api';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { getUserLocation } from '@zor/common/data/user/getUserLocation';
import { userActions } from '@zor/common/data/user/slice';
import type { DeliveryAddressRecord } from '@zor/common/domain/types/delivery';
import { askLocationPermission, enableLocationServices } from '@zor/common/platform/location';
import { createUuid } from '@zor/common/platform/uuid';
import { useEffect, useRef, useState } from 'react';

import type { StepProps } from '../wizard/stepProps';

const SEARCH_PAUSE_MS = 1500;
const SHORTEST_SEARCH = 3;

const placeOf = ({ suiteAndFloor, name }: DeliveryAddressRecord) => ({
  Apartment: suiteAndFloor,
  Business: name,
});

/** The ways to a delivery address: typed, used before, or where the device is. */
export function useDeliveryAddress({ state, onNext }: StepProps) {
  const dispatch = useAppDispatch();
  const { DropoffAddress: current } = state;
  const [searchText, setSearchText] = useState(current?.fullAddress ?? '');
  const [suggestions, setSuggestions] = useState(state.AutoCompleteResult ?? []);
  const [isSearching, setSearching] = useState(false);
  const [isLocating, setLocating] = useState(false);
  const [isLocationOff, setLocationOff] = useState(false);
  const [chosen, setChosen] = useState<DeliveryAddressRecord>();
  // Created with the first request and reused until a suggestion's details have been asked for, so
  // a search and the choice that ends it carry the same token.
  const sessionToken = useRef<string>(undefined);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  // An answer counts only while the customer waits for it.
  const awaited = useRef({});
  useEffect(
    () => () => {
      // A new object equals no earlier one, so whatever is still under way when the page goes
      // counts as late.
      awaited.current = {};
      clearTimeout(pause.current);
    },
    [],
  );

  // The check for a current address comes first, so that two missing ids are not taken for the
  // same place.
  const isCurrentPlace = ({ googlePlaceId }: DeliveryAddressRecord) =>
    !!current && current.googlePlaceId === googlePlaceId;

  /** The answer, or nothing when it failed or came too late. */
  const answerOf = async <Answer>(request: (token: string) => Promise<Answer>) => {
    // The same new object is stored and kept locally. If the two differ after the wait, something
    // newer has taken over.
    const waiting = (awaited.current = {});
    const token = (sessionToken.current ??= createUuid());
    const answer = await request(token).catch(() => undefined);
    return { answer, isLate: awaited.current !== waiting };
  };

  const search = async (text: string) => {
    setSearching(true);
    const { answer, isLate } = await answerOf((token) => getAddressAutocomplete(text, token));
    // Whatever replaced this request now owns the list, so a late answer leaves it alone.
    if (isLate) return;
    setSuggestions(answer ?? []);
    setSearching(false);
  };

  // Each edit drops the choice, the running request and the waiting timer before it plans a new
  // search. "ab" is too short and empties the list, while "abc" is searched after 1500 ms without
  // another edit. A caller can pass a shorter pause.
  const handleAddressSearch = (text: string, pauseMs = SEARCH_PAUSE_MS) => {
    setSearchText(text);
    setSearching(false);
    setLocating(false);
    setChosen(undefined);
    awaited.current = {};
    clearTimeout(pause.current);
    if (text.length >= SHORTEST_SEARCH) pause.current = setTimeout(search, pauseMs, text);
    // An emptied field keeps what it found.
    else if (text) setSuggestions([]);
  };

  const clearSearch = () => {
    handleAddressSearch('');
    // Needed as well, because handleAddressSearch leaves the suggestions in place for an empty
    // text.
    setSuggestions([]);
  };

  const updateDropoffAddress = async (suggestion: DeliveryAddressRecord) => {
    // A second tap on the suggestion being fetched would only start the same request again.
    if (chosen === suggestion) return;
    clearTimeout(pause.current);
    // For the address already in the wizard no details are fetched, and the apartment, building
    // and instructions entered for it stay.
    if (isCurrentPlace(suggestion)) {
      onNext({ AutoCompleteResult: suggestions });
      return;
    }
    setChosen(suggestion);
    const { answer: address, isLate } = await answerOf((token) =>
      getAddressDetails(suggestion.googlePlaceId, token),
    );
    // The details have closed the session, whoever still waits for them.
    sessionToken.current = undefined;
    if (isLate) return;
    setChosen(undefined);
    if (!address) return;
    // The hand-over choice and instructions were given for the previous address, so they are
    // reset. The suggestions are stored so that the list is there again when the customer comes
    // back.
    onNext({
      DropoffAddress: address,
      ...placeOf(address),
      DropOffOption: undefined,
      DropOffOptionTitle: undefined,
      Instructions: undefined,
      AutoCompleteResult: suggestions,
    });
  };

  const onRecentAddressPress = (address: DeliveryAddressRecord) =>
    onNext({ DropoffAddress: address, ...placeOf(address), AutoCompleteResult: [address] });

  const askForLocationPermission = async () => {
    clearTimeout(pause.current);
    setLocating(true);
    // Kept outside the request, because a failure leaves no answer and the permission must still
    // be known afterwards.
    let isGranted = false;
    // The permission is asked for inside the request, so a customer who types meanwhile makes the
    // whole chain late. A refusal ends it with undefined, without asking for a position.
    const { answer: address, isLate } = await answerOf(async () => {
      isGranted = await askLocationPermission();
      const isOn = isGranted && (await enableLocationServices());
      dispatch(userActions.setLocationPermission(isOn));
      const position = isGranted ? await getUserLocation() : undefined;
      return position && getAddressFromCoordinates(position.coords);
    });
    if (isLate) return;
    setLocating(false);
    // Set by a refused permission only; a position or address that could not be found does not
    // count as one.
    setLocationOff(!isGranted);
    if (!address) return;
    // If the device is at the address already chosen, the spread adds nothing and the entered
    // apartment and building survive. For another place they are replaced.
    onNext({ DropoffAddress: address, ...(!isCurrentPlace(address) && placeOf(address)) });
  };

  return {
    searchText,
    suggestions,
    chosen,
    isLoading: isSearching || isLocating,
    isLocationOff,
    hideLocationOff: () => setLocationOff(false),
    handleAddressSearch,
    clearSearch,
    updateDropoffAddress,
    onRecentAddressPress,
    askForLocationPermission,
  };
}
