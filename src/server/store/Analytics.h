#pragma once
#include "platform/data/Guid.h"
#include "platform/files/Files.h"
#include "server/Server.h"
#include "wire/api/AnalyticsEvent.h"

namespace Server {

// What players did, one event a line, in a file for each player.
class Analytics {
public:
  explicit Analytics(Files folder) : Folder(std::move(folder)) {}

  [[nodiscard]] bool Add(const Guid& player, const std::vector<Wire::AnalyticsEvent>& events);
  [[nodiscard]] bool Erase(const Guid& player);

private:
  Files Folder;
};

}
