/*
 * Registers a new player, signs in and hands the configuration to its service, all in the
 * constructor, so a test starts with Login filled.
 */
#pragma once
#include "mirel/services/config/ConfigService.h"
#include "platform/time/WallClock.h"
#include "tests/mirel/Online.h"
#include "wire/Login.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel {

// A new player of the real server. Only the configuration has been handed to its service.
struct SignedIn : Online {
  SignedIn() {
    HttpData device{{"deviceId", Guid::Random()}};
    auto player =
        World.Wait(Api().Post<Wire::PlayerRegisterModel>(Wire::MirelApiEndpoint.PlayerRegister, device, WithToken::No));
    // The token has to be set before the login, which is sent with it.
    Api().SetupToken(player.Record.value().Token);

    device.AddField("dataDoPlayer", DateTimeOffset(Today));
    Login = World.Wait(Api().Post<Wire::PlayerLoginModel>(Wire::MirelApiEndpoint.PlayerLogin, device)).Record.value();
    Configs.SetConfig(Login.Config);
  }
  // A test may have moved the clock, so it is put back for the next one.
  ~SignedIn() override { WallClock::MoveTo(Today); }

  const DateTime Today = WallClock::Today();
  Config::ConfigService& Configs = World.Add<Config::ConfigService>();
  Wire::PlayerLoginModel Login;
};

}
