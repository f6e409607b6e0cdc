/*
 * Turns the name of a way to reach support into the action for it, reading what that action needs
 * from the state it is given. The four names differ, so at most one branch runs, and an unknown
 * `module` passes through without effect.
 */
import type { RootState } from '#/App/rootReducer';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  selectInitialConfigWeb,
  selectLanguageKey,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';
import { MODULE } from '../SupportConstants';
import { handleHelpCenterRedirection } from './helpCentre';
import { showMyTickets } from './tickets';

/** Leads to one of the ways to reach support; anything else leads nowhere. */
export function openSupport(module: unknown, state: RootState) {
  const profileResponse = selectUserResponse(state);
  if (module === MODULE.HELP_CENTER) {
    const ofSite = selectInitialConfigWeb(state)?.pages?.supportLink;
    // `||` makes an empty link from the site fall back to the configured page too, which `??`
    // would not do.
    const page = ofSite || AppConfig.HELP_CENTER_WEB_VIEW_URL;
    handleHelpCenterRedirection(profileResponse, selectLanguageKey(state), page);
  }
  if (module === MODULE.MY_TICKETS) showMyTickets(profileResponse);
  // Unlike the tickets above, which the help desk shows, this opens the app's own form for a new
  // ticket.
  if (module === MODULE.CONTACT_US) handleNavigation(SCREEN_OPTIONS.MY_TICKETS_SCREEN.route_name);
  if (module === MODULE.LIVE_CHAT)
    startLiveChat({ profileResponse, showNewChatbot: selectIsNewChatBot(state) });
}
