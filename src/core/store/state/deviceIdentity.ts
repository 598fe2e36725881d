import { Platform } from 'react-native';
import { platformName } from '@/core/platform/system';
import type { RootState } from '../types';

/** How the server knows this device among the trusted ones. */
export const deviceIdentity = ({ props }: RootState): { did: string; did_name: string } => ({
  did: props.get('did') || '',
  did_name: props.get('device') || `${platformName()}${Platform.Version ?? ''}`,
});
