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
  const sessionToken = useRef<string>(undefined);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  // An answer counts only while the customer waits for it.
  const awaited = useRef({});
  useEffect(
    () => () => {
      awaited.current = {};
      clearTimeout(pause.current);
    },
    [],
  );

  const isCurrentPlace = ({ googlePlaceId }: DeliveryAddressRecord) =>
    !!current && current.googlePlaceId === googlePlaceId;

  /** The answer, or nothing when it failed or came too late. */
  const answerOf = async <Answer>(request: (token: string) => Promise<Answer>) => {
    const waiting = (awaited.current = {});
    const token = (sessionToken.current ??= createUuid());
    const answer = await request(token).catch(() => undefined);
    return { answer, isLate: awaited.current !== waiting };
  };

  const search = async (text: string) => {
    setSearching(true);
    const { answer, isLate } = await answerOf((token) => getAddressAutocomplete(text, token));
    if (isLate) return;
    setSuggestions(answer ?? []);
    setSearching(false);
  };

  const handleAddressSearch = (text: string, pauseMs = SEARCH_PAUSE_MS) => {
    setSearchText(text);
    setSearching(false);
    setLocating(false);
    awaited.current = {};
    clearTimeout(pause.current);
    if (text.length < SHORTEST_SEARCH) setSuggestions([]);
    else pause.current = setTimeout(search, pauseMs, text);
  };

  const updateDropoffAddress = async (suggestion: DeliveryAddressRecord) => {
    if (chosen) return;
    clearTimeout(pause.current);
    if (isCurrentPlace(suggestion)) {
      onNext({ AutoCompleteResult: suggestions });
      return;
    }
    setChosen(suggestion);
    const { answer: address, isLate } = await answerOf((token) =>
      getAddressDetails(suggestion.googlePlaceId, token),
    );
    if (isLate) return;
    setChosen(undefined);
    if (!address) return;
    sessionToken.current = undefined;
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

  const addressHere = async () => {
    dispatch(userActions.setLocationPermission(await enableLocationServices()));
    const position = await getUserLocation();
    return position && getAddressFromCoordinates(position.coords);
  };

  const askForLocationPermission = async () => {
    setLocating(true);
    if (!(await askLocationPermission())) {
      setLocating(false);
      setLocationOff(true);
      dispatch(userActions.setLocationPermission(false));
      return;
    }
    const { answer: address, isLate } = await answerOf(addressHere);
    if (isLate) return;
    setLocating(false);
    if (!address) return;
    onNext({
      DropoffAddress: address,
      ...(!isCurrentPlace(address) && placeOf(address)),
      AutoCompleteResult: [address],
    });
  };

  return {
    searchText,
    suggestions,
    chosen,
    isLoading: isSearching || isLocating,
    isLocationOff,
    hideLocationOff: () => setLocationOff(false),
    handleAddressSearch,
    updateDropoffAddress,
    onRecentAddressPress,
    askForLocationPermission,
  };
}
