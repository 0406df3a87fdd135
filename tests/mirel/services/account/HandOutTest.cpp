/*
 * Hands parts of a sign-in answer straight to the calendar, prize and flame services and checks
 * what they keep. The config goes in before the calendar, because the display order in it decides
 * which games a day holds and in what order.
 */
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/coins/PrizeService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/flame/FlameService.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Mirel {

using enum Wire::PuzzleType;

// What each service makes of its part of the sign-in.
TEST(HandOut, GamesStandInTheOrderInWhichTheyAreShown) {
  ServiceWorld world;
  world.Add<Config::ConfigService>().SetConfig(
      {.Puzzle = {.PuzzleDisplayOrder = {.Order = {Hashtag, RegularCrossword, WordChain}}}});
  auto& calendar = world.Add<Calendar::CalendarService>();
  // Sudoku is not in the display order and drops out, and WordChain is in the order but not in the
  // day, so two games remain.
  calendar.SetCurrentMonth({{{.GameModes = {{RegularCrossword}, {Sudoku}, {Hashtag, Wire::PuzzleStatus::Started}}}}});

  const auto& games = calendar.CurrentMonth().Days.at(0).GameModes;
  ASSERT_EQ(games.size(), 2);
  EXPECT_EQ(games[0].Type, Hashtag);
  EXPECT_EQ(games[0].Status, Wire::PuzzleStatus::Started);
  EXPECT_EQ(games[1].Type, RegularCrossword);
}

TEST(HandOut, WhatAnOldGameDoesNotKnowIsNotOffered) {
  ServiceWorld world;
  auto& prizes = world.Add<Coins::PrizeService>();
  prizes.SetPrizes({{{.Origem = Wire::PrizeType(2)}, {.Origem = Wire::PrizeType(1)}, {.Origem = Wire::PrizeType(4)}}});
  ASSERT_EQ(prizes.Prizes().size(), 2);
  EXPECT_EQ(prizes.Prizes()[1].Origem, Wire::PrizeType::PlayTestFeedback);

  auto& flame = world.Add<Flame::FlameService>();
  // The two states are judged apart: 25 has no meaning here and becomes Unknown, while Apagada
  // beside it is kept.
  flame.SetFlame({.Atual = Wire::FlameState(25), .Anterior = Wire::FlameState::Apagada}, {});
  EXPECT_EQ(flame.GetFlameState().CurrentState, Wire::FlameState::Unknown);
  EXPECT_EQ(flame.GetFlameState().PreviousState, Wire::FlameState::Apagada);
}

}
