import { type ComponentType, createContext } from 'react';

/** What the site shows at the end of its pages; the site's root provides it. */
export const PageFooter = createContext<ComponentType | null>(null);
