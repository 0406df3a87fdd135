/*
 * Checks that a prize whose type number the game does not know is dropped without costing the
 * others: three are set, two are offered.
 */
#include "mirel/services/prizes/PrizeService.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Mirel {

TEST(HandOut, WhatAnOldGameDoesNotKnowIsNotOffered) {
  ServiceWorld world;
  auto& prizes = world.Add<Coins::PrizeService>();
  prizes.SetPrizes({{{.Origem = Wire::PrizeType(2)}, {.Origem = Wire::PrizeType(1)}, {.Origem = Wire::PrizeType(4)}}});
  ASSERT_EQ(prizes.Prizes().size(), 2);
  EXPECT_EQ(prizes.Prizes()[1].Origem, Wire::PrizeType::PlayTestFeedback);
}

}
