#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/plugins/AppsFlyerManager.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Share {

// `onShared` and `showSheet` are called when the link is made. They aren't called if that fails, or while an earlier
// share still waits for its link.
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

  Signal<> OnCopied;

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
