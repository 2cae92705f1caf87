import { render } from '@testing-library/react-native';
import type { CaptchaPageProps } from '@/device/CaptchaPage.types';
import { ReCaptcha } from './ReCaptcha';

let mockPage: CaptchaPageProps;
jest.mock('@/device/CaptchaPage', () => ({
  CaptchaPage: (page: CaptchaPageProps) => {
    mockPage = page;
    return null;
  },
}));

const open = (siteKey = 'key') => {
  const calls: unknown[] = [];
  render(
    <ReCaptcha
      siteKey={siteKey}
      captchaDomain="https://agency.example"
      onReceiveToken={(token) => calls.push(token)}
      onError={() => calls.push('failed')}
    />,
  );
  return calls;
};

test.each([
  ['{"token":"human"}', ['human']],
  ['{"token":""}', ['']],
  ['{"error":"blocked"}', ['failed']],
  ['{"token":"human","error":"late"}', ['human', 'failed']],
  ['{"foo":1}', []],
  ['null', ['failed']],
  ['7', ['failed']],
  ['no JSON', ['failed']],
])('the page posts %s', (data, expected) => {
  const calls = open();
  mockPage.onMessage(data);
  expect(calls).toEqual(expected);
});

test('whatever the key holds, it stays a text in the page', () => {
  open('"</script><script>alert(1)//');
  expect(mockPage.html.match(/<script/g)).toHaveLength(2);
});
