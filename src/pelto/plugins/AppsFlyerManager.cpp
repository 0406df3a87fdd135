#include "pelto/plugins/AppsFlyerManager.h"

#include <fmt/format.h>

#include "platform/data/Encoding.h"
#include "platform/frame/Wait.h"

namespace Pelto {

Task<AppsFlyerManager::Link> AppsFlyerManager::GenerateUserInviteLink(std::string templateId, std::string campaign,
                                                                      LinkParameters parameters) {
  for (const auto& [name, value] : parameters)
    if (name == "c" || name == "pid") throw std::invalid_argument("The link parameter " + name + " is reserved.");
  parameters.emplace_back("c", "User_invite - " + campaign);

  co_await NextFrame();
  if (templateId.empty()) co_return std::unexpected("No link template is configured.");

  auto link = fmt::format("{}?t={}", landingUrl_, PercentEncode(templateId));
  for (const auto& [name, value] : parameters) link += fmt::format("&{}={}", PercentEncode(name), PercentEncode(value));
  co_return link;
}

}
