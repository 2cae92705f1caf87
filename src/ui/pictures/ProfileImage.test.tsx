import { render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { hash } from './hash';
import { Images } from './Images';
import { ProfileImage } from './ProfileImage';

test.each([
  { firstName: 'ada', lastName: 'Byron', shown: 'aB' },
  { firstName: 'Ada', lastName: '', shown: 'A' },
])('a rider named $firstName $lastName without a photo shows $shown', ({ shown, ...user }) => {
  render(<ProfileImage user={user} height={160} />);
  expect(screen.getByText(shown, { includeHiddenElements: true })).toHaveStyle({ fontSize: 56 });
});

test.each([
  ['the figure', { firstName: '', lastName: 'Byron' }, undefined, Images.user],
  ['the given icon', { photoUrl: 'https://a.example/1.png' }, Images.wallet, Images.wallet],
  [
    'the photo',
    { photoUrl: 'https://a.example/1.png' },
    undefined,
    { uri: 'https://a.example/1.png' },
  ],
])('%s shows', (_, user, icon, source) => {
  const { UNSAFE_getByType } = render(<ProfileImage user={user} icon={icon} />);
  expect(UNSAFE_getByType(Image).props.source).toEqual(source);
});

test('a text has a signed 32-bit hash', () => {
  expect([hash(''), hash('abc'), hash('zzzzzzz')]).toEqual([0, 96354, 215481018]);
});
