/*
 * Tests which parts a reward has.
 */
#pragma once
#include "wire/Reward.h"

namespace Wire {

/* A badge without an image address doesn't count: if it is the whole reward, HasReward is false. */
inline bool HasSticker(const RewardModel& reward) { return reward.Badge && reward.Badge->Image.Url; }
inline bool HasCoins(const RewardModel& reward) { return reward.Coins > 0; }
inline bool HasXp(const RewardModel& reward) { return reward.Xp > 0; }
inline bool HasReward(const RewardModel& reward) { return HasSticker(reward) || HasCoins(reward) || HasXp(reward); }

}
