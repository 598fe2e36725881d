import type { FamilySummary } from '../../state/familyGroupReducer';
import { newsOf, ownerLineOf, stringJudgeFold } from './cardRules';

const family = (fields: Partial<FamilySummary>): FamilySummary => ({
  _id: 'f',
  gid: 1,
  name: '家',
  ...fields,
});

test.each([
  ['一'.repeat(73), false],
  ['一'.repeat(74), true],
  ['1\r\n2\r3', false],
  ['1\n2\n3\n4', true],
])('text %# folds: %s', (text, folds) => expect(stringJudgeFold(text, 3, 28, 690)).toBe(folds));

test.each([
  [
    { text: ' 好 ', poster_title: 'memeber', poster_info: { name: '花' } },
    { text: '好', poster: '成员：花' },
  ],
  [
    { text: '好', poster_title: 'owner', poster_info: { title_name: '大王' } },
    { text: '好', poster: '大王：' },
  ],
  [
    { text: '好', poster_title: 'constructor' },
    { text: '好', poster: '：' },
  ],
  [{ poster_title: 'owner' }, { text: '这是一个温馨友爱的大家庭，加入我们一起嗨' }],
])('the news %j', (post, news) => expect(newsOf(family({ broadcast: { post } }))).toEqual(news));

test('the first member stands in for a missing owner', () => {
  expect(ownerLineOf(family({ own_title_name: '族长', members: [{ name: '花' }] }))).toBe('族长：花');
  expect(ownerLineOf(family({}))).toBe('：');
});
