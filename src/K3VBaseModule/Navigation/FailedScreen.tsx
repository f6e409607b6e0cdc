import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { CardButton, CardPage } from './CardPage';

/** In place of a screen that can't be fetched or drawn. An overlay has no header to lead back. */
export function FailedScreen({ onRetry }: { readonly onRetry: () => void }) {
  const texts = useTexts();
  const navigation = useContext(NavigationContext);
  return (
    <CardPage>
      <FailedView onRetry={onRetry} />
      {navigation?.canGoBack() && (
        <CardButton title={texts.BACK} onPress={() => navigation.goBack()} />
      )}
    </CardPage>
  );
}
