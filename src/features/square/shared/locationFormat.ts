import { textOf } from '@/core/utils/values';
export interface Address {
  country?: string;
  state?: string;
  city?: string;
  county?: string;
}

/** Country, state, and the city or else the county. */
export function longLocation(address?: Address | null, separator = '·'): string {
  const { country, state, city, county } = address ?? {};
  return [country, state, city || county].map(textOf).filter(Boolean).join(separator);
}

/** The smallest place known. */
export function shortLocation(address?: Address | null): string {
  const { country, state, city, county } = address ?? {};
  return textOf(city || county || state || country);
}
