#pragma once
#include "platform/data/Guid.h"
#include "server/Server.h"

namespace Server {

class Database;

// A player who has an account. What is kept about them is reached through the stores: `Wallet(player).Spend(100)`.
struct Player {
  Server::Database& Database;
  Guid Id;
};

// The base of a class that keeps one subject of one player. Its tables refer to the table "players", so that erasing
// the account erases their rows.
class PlayerStore {
public:
  explicit PlayerStore(const Player& player) : database_(player.Database), player_(player.Id) {}

protected:
  Database& database_;
  Guid player_;
};

}
