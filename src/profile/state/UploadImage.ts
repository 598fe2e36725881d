import { Record, type RecordOf } from 'immutable';

export interface UploadImageFields {
  /** what the tile shows: a picture on the device, or one on the image host */
  showFilePath: string | null;
  /** what is uploaded */
  filePath: string | null;
  /** null while the picture waits, true while it is sent, false once it is on the image host */
  uploading: boolean | null;
  uploaded: boolean;
  uploadFail: boolean | null;
  /** the picture's address on the image host */
  url: string | null;
  /** tells the tiles of a grid apart */
  key: string | null;
  id: string | null;
  /** the place in the queue, from 0; a queue is sorted by it */
  sortIndex: number;
  /** width by height, with two decimals */
  aspectRatio: string | null;
  /** what the image host calls a photo of the photo wall */
  fileId: string | null;
}

/** A picture on its way to the image host. One that fails leaves its queue. */
export const UploadImage = Record<UploadImageFields>(
  {
    showFilePath: null,
    filePath: null,
    uploading: null,
    uploaded: false,
    uploadFail: null,
    url: null,
    key: null,
    id: null,
    sortIndex: 0,
    aspectRatio: null,
    fileId: null,
  },
  'UploadImage',
);
export type UploadImage = RecordOf<UploadImageFields>;
