/*
 * Builds the props that `K3VText` and `K3VStyledText` spread on the platform's text. It calls a
 * hook, so it has to run during render. The caller's style follows the base style and wins, and
 * test ids come after the passed props.
 */
import type { AccessibilityRole, StyleProp, TextProps, TextStyle } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { roleKeys } from '#/platform/ui/roleKeys';

type Role = TextProps['role'];

export interface K3VTextProps extends Omit<TextProps, 'id' | 'accessibilityRole'>, TestIdProps {
  /** A role that only the site's page gets; `role` speaks everywhere. */
  readonly accessibilityRole?: Role | AccessibilityRole;
  /** Asks search engines not to quote the text. */
  readonly isNoSnippet?: boolean;
}

const useStyles = makeStyles((colors) => ({
  text: { ...typography('REGULAR'), color: colors.textMain },
}));

/**
 * `text` is listed with undefined on purpose: the role is dropped, not passed on.
 */
const PAGE_ROLES: Partial<Record<string, Role>> = { header: 'heading', text: undefined };

/**
 * An explicit `role` wins, and off the web the page role is ignored. On a page `header` becomes
 * `heading`. The `in` test tells a listed undefined from a name that isn't listed, which passes
 * unchanged.
 */
function roleOf(role: Role, pageRole: K3VTextProps['accessibilityRole']): Role {
  if (role || !isWeb() || !pageRole) return role;
  return pageRole in PAGE_ROLES ? PAGE_ROLES[pageRole] : (pageRole as Role);
}

/** Turns the kit's text properties into those of the platform's text. */
export function useTextProps<Style = StyleProp<TextStyle>>({
  screenName,
  id,
  webID,
  style,
  role,
  accessibilityRole,
  isNoSnippet,
  ...rest
}: Omit<K3VTextProps, 'style'> & { style?: Style }) {
  const styles = useStyles();
  return {
    ...(rest.onPress && roleKeys(role)),
    ...rest,
    style: [styles.text, style] as const,
    role: roleOf(role, accessibilityRole),
    ...setTestId(screenName, id, webID),
    ...(isNoSnippet && isWeb() && { dataSet: { nosnippet: true } }),
  };
}
