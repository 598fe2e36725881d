import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

/** The system's own location service. */
export const position = {
  /** Asks the user, unless that has been settled before. */
  askPermission: async (): Promise<boolean> => (await requestForegroundPermissionsAsync()).granted,
  read: async (): Promise<Position> => (await getCurrentPositionAsync()).coords,
};
