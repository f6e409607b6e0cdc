import type { EarlyPage } from './withEarlyScreen.ts';

/** How the one way on from a front page looks. */
export const frontButton = ({ color, textColor }: Pick<EarlyPage, 'color' | 'textColor'>) => `
#early-screen [data-testid$=front_page_button] { display: flex; align-items: center; justify-content: center;
  gap: 10px; height: 56px; padding: 0 36px; border-radius: 28px; background: ${color}; color: ${textColor};
  font: 18px Lato-Bold }
#early-screen i { font: 22px/22px remixicon }`;
