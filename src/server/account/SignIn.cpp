#include "server/account/SignIn.h"

namespace Server {

std::optional<std::string> AccountBehind(std::string_view code, std::string_view network) {
  auto start = fmt::format("stub:{}:", network);
  if (!code.starts_with(start) || code.size() == start.size()) return {};
  return std::string(code.substr(start.size()));
}

}
