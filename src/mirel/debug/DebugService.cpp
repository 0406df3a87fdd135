/*
 * Keeps the switch that shows or hides the debug tools, and offers them the sharing of logs, the
 * build's commit hash and a consent platform of their own. FollowDebugVisibility ties a node to
 * the switch.
 */
#include "mirel/debug/DebugService.h"

#include "mirel/services/session/ApplicationService.h"
#include "mirel/services/share/ShareService.h"
#include "pelto/plugins/ConsentManagerPlatform.h"
#include "platform/files/ProgramFolders.h"
#include "platform/object/Node.h"
#include "platform/time/WallClock.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Debug {

void DebugService::SwitchDebugEnabledState() {
  // Changed before the event, so that the state is already the new one when subscribers run.
  enabled_ = !enabled_;
  OnDebugStateChanged.Emit(enabled_);
}

void DebugService::ShareLines(std::string_view kind, std::vector<std::string> lines) {
  auto version = GetService<ApplicationService>().GetVersionAndBuildNumber();
  std::ranges::replace(version, ' ', '_');
  auto subject = fmt::format("{}_{}_Linux_{}", kind, version, WallClock::Now().ToString("yyyy_MM_dd_HH_mm_ss"));
  GetService<Share::ShareService>().DebugShareLogFile(subject, std::move(lines)).Detach();
}

std::string DebugService::CommitHash() const {
  constexpr std::size_t ShortLength = 7;
  auto stamp = ReadWholeFile(ProgramFolders::Program() / "build.json");
  // Without a readable build.json the hash is empty. A hash shorter than 7 characters is given
  // whole.
  return stamp ? AppSettings(*stamp).Get<BuildInfoSettings>()->GitHash.substr(0, ShortLength) : "";
}

std::shared_ptr<ConsentManagerPlatform> DebugService::NewConsentPlatform() const {
  return std::make_shared<ConsentManagerPlatform>(Disk().Now(), /*isDevelopment=*/true);
}

// Hide only turns the alpha to 0 and leaves the node active, while Disable turns the node itself
// off.
void FollowDebugVisibility(Node& node, DebugService& debug, DisableMode mode) {
  std::function<void(bool)> apply = [&node](bool enabled) { node.SetActive(enabled); };
  if (mode == DisableMode::Hide)
    apply = [&group = node.Add<CanvasGroup>()](bool enabled) { group.SetAlpha(enabled ? 1 : 0); };
  debug.OnDebugStateChanged.Subscribe(node, apply);
  // The event comes only on a change, so the present state has to be applied once by hand.
  apply(debug.Enabled());
}

}
