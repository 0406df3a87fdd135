#pragma once
#include "platform/data/Guid.h"
#include "server/Server.h"

namespace Server {

class Database;

// A player who has an account. Stores give access to the player's data: `Wallet(player).Spend(100)`.
struct Player {
  Server::Database& Database;
  Guid Id;
};

// A store has the data of one player in one subject. Erasing the account also erases the rows of its tables.
class PlayerStore {
public:
  explicit PlayerStore(const Player& player) : database_(player.Database), player_(player.Id) {}

protected:
  Database& database_;
  Guid player_;
};

}
