/**
 * Downloads of Android refuse an address with a blank or a "|" in it, although pictures show from there. What is
 * escaped already stays.
 */
export const escapedAddress = (address: string): string =>
  encodeURI(address).replace(/%25(?=[\da-f]{2})/gi, '%');
