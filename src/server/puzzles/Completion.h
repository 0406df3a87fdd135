#pragma once
#include "server/api/Reply.h"
#include "server/puzzles/Shelf.h"
#include "server/store/Player.h"

namespace Server {

// Only the first win of a slot, in any language, is rewarded. A repeated call gets the first play and its XP again.
Reply<Json> CompleteDaily(const Game&, const Call&, const Player&, const Json& request);
Reply<Json> CompleteUnlimited(const Game&, const Call&, const Player&, const Json& request);

// If the slot was completed in several languages, returns the play in the caller's.
Reply<Json> EarlierResult(const Game&, const Call&, const Player&, Slot);

}
