#pragma once
#include "platform/time/DateTimeOffset.h"
#include "server/api/Call.h"
#include "server/api/Reply.h"
#include "server/store/Player.h"
#include "wire/Login.h"

namespace Server {

struct Registration {
  std::string GpgAuthCode;  // of a player who is signed in to the play-games network
};
BOOST_DESCRIBE_STRUCT(Registration, (), (GpgAuthCode))

struct Recovery {
  std::string GpgAuthCode;
  std::optional<Guid> RecoveryToken;  // from the device's keychain
};
BOOST_DESCRIBE_STRUCT(Recovery, (), (GpgAuthCode, RecoveryToken))

struct Arrival {
  DateTimeOffset DataDoPlayer;  // today, by the player's clock
};
BOOST_DESCRIBE_STRUCT(Arrival, (), (DataDoPlayer))

Reply<Wire::PlayerRegisterModel> Register(Call&, const Registration&);
Reply<std::optional<Wire::PlayerRegisterModel>> Recover(Call&, const Recovery&);  // nothing: there is no such account
Wire::PlayerLoginModel Login(const Call&, Player&, const Arrival&);
Wire::PlayerRefreshModel GetLinkedNetworks(const Player&);
Wire::PlayerAbTestModel GetTestGroups(const Player&);
Reply<> EraseData(Call&, const Player&);

Wire::ConfigModel GetConfig(const Call&, const Player&);

}
