import { openLinkInNewTab } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isValidURL } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { VIEW_ID } from '../../MenuViewIds';
import { useItemDetailStyle } from '../../Styles/ItemDetailStyle';

interface ItemDescriptionProps {
  readonly text: string;
  readonly screenName?: string;
}

/** A takeaway writes the text: nothing but a whole https address may become a link. */
const isAddress = (word: string) => word.startsWith('https://') && isValidURL(word);

/** What an item is; on the site with a link, where the text names an address. */
export function ItemDescription({ text, screenName }: ItemDescriptionProps) {
  const styles = useItemDetailStyle();
  const words = text.split(' ').filter(Boolean);
  const address = isWeb() ? words.find(isAddress) : undefined;
  return (
    <K3VText
      screenName={screenName}
      id={VIEW_ID.ITEM_DETAIL_DESCRIPTION}
      style={styles.itemDescription}
    >
      {address
        ? words.map((word, at) =>
            word === address ? (
              <K3VLinkButton key={at} to={word} action={() => openLinkInNewTab(word)}>
                <K3VText style={styles.itemDescriptionLink}>{word}</K3VText>
              </K3VLinkButton>
            ) : (
              `${word} `
            ),
          )
        : text}
    </K3VText>
  );
}
