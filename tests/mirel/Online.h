#pragma once
#include "mirel/services/Mirel.h"
#include "server/PuzzleServer.h"
#include "tests/pelto/service/ServiceWorld.h"
#include "wire/Account.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel {

// Services with the real server behind them. It enciphers and compresses its answers.
struct Online : testing::Test {
  TemporaryFolder Kept;
  Server::PuzzleServer Server{{.Folder = Kept.Path, .Assets = ASSETS, .Compress = true, .CipherKey = Guid::One}};
  bool Started = Server.Start();
  ServiceWorld World{Server.Url()};

  ApiCaller& Api() { return *World.Utils.ApiCaller; }

  // All calls from now on are those of a new player.
  void Register() {
    auto player = World.Wait(Api().Post<Wire::PlayerRegisterModel>(Wire::MirelApiEndpoint.PlayerRegister,
                                                                   {{"deviceId", Guid::Random()}}, WithToken::No));
    Api().SetupToken(player.Record.value().Token);
  }
  // Frames pass until no call is under way.
  void FinishCalls() {
    while (Api().Statistics().ConcurrentCalls > 0) World.Running.Frame(0);
  }
};

}
