import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

/** The system's own location service. */
export const position = {
  /** Asks the user for the exact position, unless that has been settled before. */
  async askPermission(): Promise<boolean> {
    const { granted, android } = await requestForegroundPermissionsAsync();
    return granted && android?.accuracy !== 'coarse';
  },
  read: async (): Promise<Position> => (await getCurrentPositionAsync()).coords,
};
