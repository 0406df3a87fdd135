#pragma once
#include "server/api/Reply.h"
#include "server/puzzles/Shelf.h"
#include "server/store/Player.h"

namespace Server {

// Completes a puzzle that was won, lost or given up. It is counted once. The first win of a slot, in any language, is
// rewarded. A repeated call gets the first play and its XP again, with the player's present wallet, level, flame and
// prizes.
Reply<Json> CompleteDaily(const Game&, const Call&, const Player&, const Json& request);
Reply<Json> CompleteUnlimited(const Game&, const Call&, const Player&, const Json& request);

// Returns the play with which a slot was completed earlier, with the player's present statistics. If there are several,
// it is the one in the caller's language.
Reply<Json> EarlierResult(const Game&, const Call&, const Player&, Slot);

}
