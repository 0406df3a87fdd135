#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/plugins/AppsFlyerManager.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Share {

// Shares a message and a link to the game. `onShared` is called once the text was handed over. `showSheet` gets an
// invitation's text, and lets the player choose how it reaches the friend. Neither is called if the link couldn't be
// made, or if an earlier share is still waiting for its link.
class ShareService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
  using Callback = std::function<void()>;
  using TextCallback = std::function<void(const std::string& text)>;

  Task<> ShareProfileGameplay(std::string message, Callback onShared, Wire::PuzzleType);
  Task<> ShareProfileFlame(std::string message, Callback onShared);
  Task<> ShareProfileBadge(std::string message, Callback onShared, Guid badgeId, std::string badgeName);
  Task<> ShareInviteFriends(std::string message, TextCallback showSheet);

  // Writes the lines to a file and shares its path. Does nothing in production.
  Task<> DebugShareLogFile(std::string subject, std::vector<std::string> lines);

  Signal<> OnCopied;  // the shared text was copied to the clipboard

private:
  struct Achievement {
    Wire::PuzzleType Game{};
    bool IsFlame = false;
    std::string BadgeId, BadgeName;
  };

  Task<> ShareProfile(std::string message, Callback onShared, const Achievement&);
  Task<> ShareLink(std::string message, TextCallback share, std::string campaign, LinkParameters);
  Task<> MakeLinkAndShare(std::string message, TextCallback share, std::string campaign, LinkParameters);

  std::optional<std::string> templateId_;  // taken from the configuration at the first share
  Task<> sharing_ = Ready();
};

}
