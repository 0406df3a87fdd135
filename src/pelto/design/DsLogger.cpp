/*
 * Logs design faults and collects unknown names. `Logged` only grows, so a name is logged once per
 * run, while `Untaken` is emptied by TakeUnknown and can receive the same name again.
 */
#include "pelto/design/DsLogger.h"

#include "platform/log/Log.h"

namespace Pelto {

namespace {

std::set<std::string> Logged, Untaken;

}

void DsLogger::DsLogError(std::string_view object, std::string_view message) {
  Log::Error("Corvex Design System: obj '{}' \n{}.", object, message);
}

void DsLogger::Unknown(std::string_view kind, std::string_view name) {
  auto what = fmt::format("{} \"{}\"", kind, name);
  Untaken.insert(what);
  if (Logged.insert(what).second) Log::Error("There is no {}.", what);
}

std::vector<std::string> DsLogger::TakeUnknown() {
  auto taken = std::exchange(Untaken, {});
  return {taken.begin(), taken.end()};
}

}
