import type { ComponentProps } from 'react';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { TextButton } from '@/ui/buttons/TextButton';
import { LinkVariant } from './LinkVariant';

interface Props {
  text: string;
  href: string;
  variant?: LinkVariant;
  containerStyle?: ComponentProps<typeof TextButton>['containerStyle'];
}

/** Opens a web page above the app. */
export const ExternalLink = ({
  text,
  href,
  variant = LinkVariant.Default,
  containerStyle,
}: Props) => (
  <TextButton
    text={text}
    textVariant={variant === LinkVariant.Small ? 'smInteractive' : 'interactive'}
    containerStyle={containerStyle}
    onPress={() => void WebViewHelper.handleLink({ uri: href })}
  />
);
