#pragma once
#include "mirel/services/Mirel.h"
#include "server/PuzzleServer.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Mirel {

// Services with the real server behind them. It enciphers and compresses its answers.
struct Online : testing::Test {
  TemporaryFolder Kept;
  Server::PuzzleServer Server{{.Data = Kept.Path, .Assets = ASSETS, .Compress = true, .CipherKey = Guid::One}};
  bool Started = Server.Start();
  ServiceWorld World{Server.Url()};

  ApiCaller& Api() { return *World.Utils.ApiCaller; }
};

}
