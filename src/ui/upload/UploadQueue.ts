import { List } from 'immutable';
import { type PictureOrigin, pickPictures } from '@/core/host/pictures';
import { toast } from '@/core/host/toast';
import { uploadPicture } from '@/core/host/uploads';
import { imagePicker, type PickedPicture } from '@/core/platform/imagePicker';
import { zoomImage } from '@/core/utils/formatUtils';
import { customSpring } from '@/ui/theme/customSpring';
import { UploadImage, type UploadImageFields } from './UploadImage';

/** A picture that is on the image host already. */
export interface SavedPicture {
  url: string;
  fileId?: string | null;
  aspectRatio?: string | number | null;
}

/** Nine full photos decoded at once can exhaust a phone's memory. */
const RESIZED_AT_ONCE = 2;

/** The pictures of one form: each is reduced on the device, then they are uploaded one by one, in order. */
export class UploadQueue {
  /** In the order shown. A picked picture is listed at once, so it counts for the limit and is waited for. */
  images: List<UploadImage>;

  private created = 0;
  private readonly toResize = new Map<string, PickedPicture>();
  private resizing = 0;
  private isUploading = false;
  private isOpen = true;
  private takesWhatArrives = false;
  private waiting: ((images: List<UploadImage> | null) => void)[] = [];
  private readonly listeners = new Set<() => void>();

  constructor(
    readonly limit: number,
    saved: readonly SavedPicture[] = [],
  ) {
    this.images = List(
      saved.map((picture) => this.create({ ...picture, ...finished, showFilePath: picture.url })),
    );
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** Opens the camera or the album, and adds what is chosen. */
  pick = async (origin: PictureOrigin): Promise<void> => {
    const room = this.limit - this.images.size;
    if (room > 0) this.add(await pickPictures(origin, room));
    else this.tellLimit();
  };

  add = (pictures: readonly PickedPicture[]): void => {
    if (!this.isOpen || pictures.length === 0) return;
    const taken = pictures.slice(0, Math.max(0, this.limit - this.images.size));
    if (taken.length < pictures.length) this.tellLimit();
    const entries = taken.map((picture) => {
      const entry = this.create({});
      this.toResize.set(entry.id, picture);
      return entry;
    });
    this.show(this.images.concat(entries));
  };

  remove = (id: string): void => {
    this.toResize.delete(id);
    this.show(this.images.filter((image) => image.id !== id));
  };

  /** Takes only the order from a drag: the entries may have changed while it lasted. */
  reorder = (ids: readonly string[]): void => {
    this.show(this.images.sortBy(({ id }) => (ids.includes(id) ? ids.indexOf(id) : ids.length)));
  };

  /** Nothing waits or is being uploaded. */
  isLoaded = (): boolean => this.images.every(({ uploaded }) => uploaded);

  /**
   * All pictures, once none is on its way. Null when nothing is to be sent: one has failed, which the user is told,
   * or the form has closed. With `takesWhatArrives` only those that fail are left out, as long as any remains, and a
   * form that closes during the very last upload gets its pictures all the same.
   */
  whenLoaded = ({ takesWhatArrives = false } = {}): Promise<List<UploadImage> | null> => {
    if (!this.isOpen) return Promise.resolve(null);
    if (this.isLoaded()) return Promise.resolve(this.images);
    this.takesWhatArrives = takesWhatArrives;
    return new Promise((resolve) => this.waiting.push(resolve));
  };

  open(): void {
    this.isOpen = true;
    this.goOn();
  }

  /** No further upload starts, and whoever waits for them sends nothing. */
  close(): void {
    this.isOpen = false;
    const isLastUnderWay = this.images.every(({ uploaded, uploading }) => uploaded || uploading === true);
    if (!(this.takesWhatArrives && isLastUnderWay)) this.answerWaiting(null);
  }

  private isNeeded = () => this.isOpen || this.waiting.length > 0;

  private create = (fields: Partial<UploadImageFields>) =>
    UploadImage({ ...fields, id: String(++this.created) });

  private tellLimit(): void {
    toast(`最多只能添加${this.limit}张图片`);
  }

  private has = (id: string) => this.images.some((image) => image.id === id);

  private changed = (id: string, fields: Partial<UploadImageFields>) =>
    this.images.map((image) => (image.id === id ? image.merge(fields) : image));

  private show(images: List<UploadImage>): void {
    this.images = images;
    for (const listener of this.listeners) listener();
    this.goOn();
  }

  private goOn(): void {
    if (!this.isNeeded()) return;
    for (const [id, picture] of this.toResize) {
      if (this.resizing >= RESIZED_AT_ONCE) break;
      this.toResize.delete(id);
      this.resize(id, picture);
    }
    const next = this.images.find(({ uploaded }) => !uploaded);
    if (next?.showFilePath && !this.isUploading) this.upload(next.id, next.showFilePath);
    if (next || this.waiting.length === 0) return;
    if (this.images.isEmpty()) this.refuseWaiting();
    else this.answerWaiting(this.images);
  }

  private async resize(id: string, picked: PickedPicture): Promise<void> {
    this.resizing += 1;
    const { path, width, height } = await imagePicker.resize(picked.path, zoomImage).catch(() => picked);
    this.resizing -= 1;
    const aspectRatio = width > 0 && height > 0 ? (width / height).toFixed(2) : null;
    this.show(this.changed(id, { showFilePath: path, aspectRatio }));
  }

  private async upload(id: string, path: string): Promise<void> {
    this.isUploading = true;
    this.show(this.changed(id, { uploading: true }));
    const file = await uploadPicture(path);
    this.isUploading = false;
    if (!this.isNeeded()) return;
    if (file) {
      customSpring(100);
      this.show(this.changed(id, { ...finished, url: file.file_url, fileId: file.file_id }));
      return;
    }
    if (this.has(id)) {
      toast('图片上传失败一张，请重新选择');
      if (this.waiting.length > 0 && !this.takesWhatArrives) this.refuseWaiting();
    }
    this.remove(id);
  }

  private refuseWaiting(): void {
    toast('图片上传失败，请重新选择');
    this.answerWaiting(null);
  }

  private answerWaiting(images: List<UploadImage> | null): void {
    for (const resolve of this.waiting.splice(0)) resolve(images);
  }
}

const finished = { uploading: false, uploaded: true };
