import { useEffect, useState } from 'react';
import { storageKeys } from '@/constants/storageKeys';
import { push } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import { type Address, longLocation } from '@/features/square/shared/locationFormat';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';

/** What the location picker leaves behind; `input` is the user's own name for the place. */
export interface Place {
  location?: { address?: Address } | null;
  input?: string;
}

/** Reads what a screen has left for the one below it, once. */
export async function takeLeft<Value extends object>(key: string): Promise<Value | null> {
  const value = await DB.get<Value>(key).catch(() => null);
  if (value !== null) DB.put(key, null).catch(() => {});
  return typeof value === 'object' ? value : null;
}

export const choosePlace = () => push('SearchLocation', { from: 'pushMoment' });

export const takePlace = () => takeLeft<Place>(storageKeys.LOCATION_DATA);

/** The place that the user has come back with from `choosePlace`. A form starts without one each time it is shown. */
export function usePlace(isShown = true): Place | null {
  const [place, setPlace] = useState<Place | null>(null);
  useEffect(() => {
    if (isShown) setPlace(null);
  }, [isShown]);
  useOnRefocus(async () => {
    const chosen = isShown && (await takePlace());
    if (chosen) setPlace(chosen);
  });
  return place;
}

export function placeLabel(place: Place | null): string {
  const address = longLocation(place?.location?.address);
  return address && place?.input ? `${address}·${place.input}` : address;
}

export const placeFields = (place: Place | null) => place && { lc_data: { ...place, is_open: true } };
