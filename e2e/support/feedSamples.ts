import type { Moment } from '../../src/features/square/state/records';
import type { Device } from './device';

async function ask({ address }: Pick<Device, 'address'>, path: string) {
  return (await (await fetch(address + path)).json()).data;
}

/** The most popular post of the stand-in service that has an author with a name. */
export async function hotPost(device: Pick<Device, 'address'>) {
  const { datas } = await ask(device, '/feed/list/recommend?limit=10');
  return datas.find((post: Moment) => !post.anonymous && post.feed_type === 1);
}

/** The comment under that post that has the most replies. */
export async function busyComment(device: Pick<Device, 'address'>): Promise<Moment> {
  const { _id } = await hotPost(device);
  const { datas } = await ask(device, `/feed/comment/list/post?post_id=${_id}&limit=100`);
  return datas.sort((a: Moment, b: Moment) => (b.comments?.count ?? 0) - (a.comments?.count ?? 0))[0];
}

export async function hotTopic(device: Pick<Device, 'address'>): Promise<string> {
  return (await ask(device, '/feed/subject/list/recommend')).datas[0].name;
}
