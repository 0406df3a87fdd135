#pragma once
#include "server/api/Reply.h"
#include "server/puzzles/Shelf.h"
#include "server/store/Player.h"

namespace Server {

// The end of a puzzle: won, lost or given up. It is counted once, and rewarded if it is the slot's first win in
// whichever language. A repetition gets the first play and its XP again, with the player's present wallet, level, flame
// and prizes.
Reply<Json> CompleteDaily(const Game&, const Call&, const Player&, const Json& request);
Reply<Json> CompleteUnlimited(const Game&, const Call&, const Player&, const Json& request);

// The play of a slot that was completed earlier, in the caller's language if there is one, with the player's present
// statistics.
Reply<Json> EarlierResult(const Game&, const Call&, const Player&, Slot);

}
