/*
 * Keeps the registered games in a list that is created on first use, whichever file registers
 * first.
 */
#include "drive/GamePlayer.h"

namespace Drive {

namespace {

std::vector<GamePlayer>& Registry() {
  static std::vector<GamePlayer> players;
  return players;
}

}

RegisterGamePlayer::RegisterGamePlayer(const GamePlayer& player) { Registry().push_back(player); }

std::span<const GamePlayer> AllGamePlayers() { return Registry(); }

}
