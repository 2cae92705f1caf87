import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CaptchaPage } from '@/device/CaptchaPage';
import { scriptLiteral } from '@/domain/scriptLiteral';

interface Props {
  siteKey: string;
  captchaDomain: string;
  onReceiveToken: (token: string) => void;
  onError: () => void;
}

/** After this long without an answer the page is taken for dead. */
const PATIENCE_MS = 30_000;
const CAPTCHA_ORIGINS = ['https://www.google.com', 'https://www.gstatic.com'];

/** Proves, unseen, that a person uses the app. One mount asks for one token. */
export const ReCaptcha = ({ siteKey, captchaDomain, onReceiveToken, onError }: Props) => {
  const latestOnError = useRef(onError);
  useEffect(() => {
    latestOnError.current = onError;
  });
  useEffect(() => {
    const timer = setTimeout(() => latestOnError.current(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  const handleMessage = (data: string) => {
    const message = readObject(data);
    if (!message) return onError();
    if ('token' in message) onReceiveToken(message.token as string);
    if ('error' in message) onError();
  };

  return (
    <View aria-hidden style={styles.hidden}>
      <CaptchaPage
        html={buildPage(siteKey)}
        baseUrl={captchaDomain}
        allowedOrigins={CAPTCHA_ORIGINS}
        onMessage={handleMessage}
      />
    </View>
  );
};

function readObject(data: string): Record<string, unknown> | null {
  try {
    const message: unknown = JSON.parse(data);
    return typeof message === 'object' ? (message as Record<string, unknown> | null) : null;
  } catch {
    return null;
  }
}

const buildPage = (siteKey: string): string => `<!DOCTYPE html>
<html>
<head>
<script src="https://www.google.com/recaptcha/enterprise.js?render=${encodeURIComponent(siteKey)}"></script>
<script>
(async () => {
  const post = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
  try {
    await new Promise((resolve) => grecaptcha.enterprise.ready(resolve));
    post({ token: await grecaptcha.enterprise.execute(${scriptLiteral(siteKey)}) });
  } catch (error) {
    post({ error: String(error && error.message) });
  }
})();
</script>
</head>
<body></body>
</html>`;

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 0, height: 0, opacity: 0 },
});
