import type { HostCallback } from '@/core/platform/hostTypes';
import { takeSoundTurn } from '@/core/platform/soundTurn';
import { isIOS } from '@/core/platform/system';
import { callHost, missingMethodError, toastMissingMethod } from './transport';

/** Result `{cover_path, video_ratio, video_path, video_file_size}` as JSON text. */
export function openVideoPicker(options: object, callback: HostCallback): void {
  if (!callHost('openVideoPicker', JSON.stringify(options), callback)) callback(missingMethodError());
}

export interface PicturePickerOptions {
  cropping?: boolean;
  mediaType?: string;
  multiple?: boolean;
  maxFiles?: number;
  cropperTintColor?: string;
}

/** The picker of iOS, result `{images}` as JSON text. Android callers use the platform's own. */
export function openIosMultiplePicker(options: PicturePickerOptions, callback: HostCallback): void {
  if (isIOS() && !callHost('openNativePicker', JSON.stringify(options), callback)) toastMissingMethod();
}

/** `videoType` 1: a local file, 2: a YouTube link. */
export function previewLocalVideo(source: string, videoType: number): void {
  takeSoundTurn();
  if (!callHost('previewLocalVideo', source, videoType)) toastMissingMethod();
}

/** A text input that knows mentions; result `{text, mentions}` as JSON text. */
export function openMentionsTextInput(
  options: { placeholder_text?: string } | undefined,
  callback: HostCallback,
): void {
  if (!callHost('openMentionsTextInput', JSON.stringify(options ?? {}), callback)) toastMissingMethod();
}

/** The songs recorded on this device, as a JSON list. */
export function getLocalRecordMusicList(callback: HostCallback): void {
  callHost('getLocalRecordMusicList', callback);
}

/** Result `{data: {local_id, status}}` as JSON text. */
export function uploadLocalRecordMusic(localId: string, callback: HostCallback): void {
  callHost('uploadLocalRecordMusic', localId, callback);
}

/** Result `{data: {status}}` as JSON text. */
export function deleteLocalRecordMusic(localId: string, filePath: string, callback: HostCallback): void {
  if (isIOS()) callHost('deleteLocalRecordMusic', localId, callback);
  else callHost('deleteLocalRecordMusic', localId, filePath, callback);
}
