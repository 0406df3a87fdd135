/*
 * Makes an invite link for a message and shares both together. The profile methods describe an
 * achievement and open the native sheet, while an invitation leaves showing the text to its
 * caller. Both ways meet in ShareLink, which lets one share run at a time, and in
 * MakeLinkAndShare, which waits for the link and then calls the given function.
 */
#include "mirel/services/share/ShareService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/social/InviteFriendsService.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Words.h"
#include "platform/log/Log.h"

namespace Mirel::Share {

Task<> ShareService::ShareProfileGameplay(std::string message, Callback onShared, Wire::PuzzleType game) {
  // The three profile methods set just the fields for their own kind of achievement and leave the
  // others at their defaults.
  return ShareProfile(std::move(message), std::move(onShared), {.Game = game});
}

Task<> ShareService::ShareProfileFlame(std::string message, Callback onShared) {
  return ShareProfile(std::move(message), std::move(onShared), {.IsFlame = true});
}

Task<> ShareService::ShareProfileBadge(std::string message, Callback onShared, Guid badgeId, std::string badgeName) {
  return ShareProfile(std::move(message), std::move(onShared),
                      {.BadgeId = badgeId.ToString(), .BadgeName = std::move(badgeName)});
}

Task<> ShareService::ShareInviteFriends(std::string message, TextCallback showSheet) {
  // The invitation's parameters come from InviteFriendsService and not from an achievement.
  auto parameters = GetService<Social::InviteFriendsService>().GetShareParameters();
  return ShareLink(std::move(message), std::move(showSheet), "Invite Friends", std::move(parameters));
}

Task<> ShareService::ShareProfile(std::string message, Callback onShared, const Achievement& achievement) {
  // All five parameters are sent whatever is shared, so a flame also carries a game number and
  // badge texts.
  LinkParameters parameters = {
      {"lang", GetService<Locale::LocaleService>().Locale().Language.Code},
      {"gm", std::to_string(int(achievement.Game))},
      {"isChama", achievement.IsFlame ? "True" : "False"},
      {"badgeId", achievement.BadgeId},
      {"badgeName", achievement.BadgeName},
  };
  // Runs after the link was made, so it owns onShared. It also captures `this`, so the service has
  // to live until then.
  auto share = [this, onShared = std::move(onShared)](const std::string& text) {
    Utils.ShareNative->ShareLink(Words(TextKey::app_name), text);
    // Both calls follow the request to the native sheet, and nothing here checks what the player
    // did in it.
    OnCopied.Emit();
    onShared();
  };
  return ShareLink(std::move(message), std::move(share), "App Share", std::move(parameters));
}

Task<> ShareService::ShareLink(std::string message, TextCallback share, std::string campaign,
                               LinkParameters parameters) {
  // While a link is still being made, a second request gets a finished task. Its message isn't
  // shared and its callback isn't called.
  if (!sharing_.Done()) return Ready();
  // The task is kept, so that the next call can see whether it is done.
  sharing_ = MakeLinkAndShare(std::move(message), std::move(share), std::move(campaign), std::move(parameters));
  return sharing_;
}

// The arguments are taken by value, because they have to survive the wait for the link.
Task<> ShareService::MakeLinkAndShare(std::string message, TextCallback share, std::string campaign,
                                      LinkParameters parameters) {
  // The id is read at the first share and then kept, so a later change of the configuration has no
  // effect on it.
  if (!templateId_) templateId_ = GetService<Config::ConfigService>().Config().AppsFlyer.Id;
  auto& links = *GetPluginManager<AppsFlyerManager>();
  auto link = co_await links.GenerateUserInviteLink(*templateId_, campaign, std::move(parameters));
  // Without a link nothing is shared, not even the message, and the callback isn't called.
  if (!link) co_return Log::Error("There is no link to share: {}", link.error());
  // The link gets a line of its own below the message.
  share(message + "\n" + *link);
}

Task<> ShareService::DebugShareLogFile(std::string subject, std::vector<std::string> lines) {
  // In production this ends before anything is written.
  if (Settings().Environment == "production") co_return;
  std::string text;
  for (const auto& line : lines) text += line + "\n";

  auto file = subject + ".log";
  // The file has to be complete before it is shared, so the write is waited for. A subject of
  // "boot" gives "boot.log".
  auto written = co_await Disk().WriteText(file, std::move(text));
  if (!written) co_return Log::Error("The log could not be written to {}.", file);
  // The sheet gets the full path, while the write above used the bare name.
  Utils.ShareNative->ShareLink(subject, Disk().Now().FullPath(file).string());
}

}
