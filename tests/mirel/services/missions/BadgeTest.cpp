/*
 * Checks that a badge with an empty image address is named in the log, while one with an address
 * is not mentioned.
 */
#include "mirel/services/missions/Badge.h"

#include "platform/log/Log.h"

namespace Mirel::Missions {

TEST(Badge, TellsWhoseAddressIsEmpty) {
  std::string said;
  auto console = Log::ListenWith([&](LogType, std::string_view text) { said += text; });
  Badge::From({.Identificador = "whole", .Image = {"https://a.b/c.svg"}});
  Badge::From({.Identificador = "bare", .Name = "Bare", .Image = {""}});
  // Puts the earlier listener back, since the one above refers to a local string.
  Log::ListenWith(console);
  EXPECT_TRUE(said.contains("identificador: bare nome:Bare")) << said;
  EXPECT_FALSE(said.contains("whole"));
}

}
