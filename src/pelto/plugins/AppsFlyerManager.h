#pragma once
#include <expected>
#include <string>
#include <vector>

#include "pelto/service/PluginManagers.h"
#include "platform/task/Task.h"

namespace Pelto {

using LinkParameters = std::vector<std::pair<std::string, std::string>>;

// Attribution: it makes the links by which one player brings another to the game.
class AppsFlyerManager : public Object, public IPluginManager {
public:
  using Link = std::expected<std::string, std::string>;  // or why there is none

  explicit AppsFlyerManager(std::string landingUrl) : landingUrl_(std::move(landingUrl)) {}

  bool Supported() const override { return true; }
  void InitAndStart(std::string customerId) { CustomerId = std::move(customerId); }

  // Always answers, and never inside the call. The parameters "c" and "pid" are reserved.
  Task<Link> GenerateUserInviteLink(std::string templateId, std::string campaign, LinkParameters);

  std::string CustomerId;

private:
  std::string landingUrl_;
};

}
