/*
 * Checks when a play test is offered, when its survey follows, and what sending the survey
 * answers. Each start adds the service again over the same world, as a new run would, so what was
 * shown before still counts.
 */
#include "mirel/services/puzzle/PlayTestOfferService.h"

#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Mirel::Puzzle {

struct PlayTestOfferTest : testing::Test {
  // Level 3 just reaches the offer's LevelToAppear.
  PlayTestOfferTest() { World.Add<Levels::PlayerLevelService>().UpdatePlayerLevel({.Level = {.Level = 3}}); }

  PlayTestOfferService& Start() {
    auto& service = World.Add<PlayTestOfferService>();
    service.Init(Offer);
    return service;
  }

  ServiceWorld World;
  Calendar::CalendarService& Calendar = World.Add<Calendar::CalendarService>();
  Wire::PlayTestOfferModel Offer{
      .Enabled = true, .PuzzleType = PuzzleType::WordChain, .TotalTimesToShow = 2, .LevelToAppear = 3};
};

TEST_F(PlayTestOfferTest, IsMadeOnceARunAndAFewTimesInAll) {
  // The level is reached, but nothing was played today.
  EXPECT_FALSE(Start().ShouldShowPlayModal());
  Calendar.PlayedToday = true;
  // TotalTimesToShow is 2, so the third run stays quiet; within a run, showing the offer once ends
  // it.
  for (bool shows : {true, true, false}) {
    auto& service = Start();
    EXPECT_EQ(service.ShouldShowPlayModal(), shows);
    service.OnOfferShowed();
    EXPECT_FALSE(service.ShouldShowPlayModal());
  }

  // An offer of another puzzle starts its own count.
  Offer.PuzzleType = PuzzleType::Tangle;
  auto& service = Start();
  EXPECT_TRUE(service.ShouldShowPlayModal());
  service.SetPlayedOfferedPuzzle();
  EXPECT_FALSE(service.ShouldShowPlayModal());
  EXPECT_TRUE(service.ShouldShowSurveyModal());
}

TEST_F(PlayTestOfferTest, TellsAnEmptySurveyFromALostOne) {
  using enum PlayTestOfferSurveyResult;
  World.Utils.ApiCaller->SetupToken(Guid::One);
  auto& service = Start();
  service.SetPlayedOfferedPuzzle();
  EXPECT_EQ(World.Wait(service.SendSurvey(true, " \n")).Data.Result, Invalid);
  EXPECT_EQ(World.Wait(service.SendSurvey(std::nullopt, "Fun")).Data.Result, Invalid);
  // The survey is complete, but sending fails. It stays open, so the player can try again.
  EXPECT_EQ(World.Wait(service.SendSurvey(false, "Dull")).Data.Result, NetworkError);
  EXPECT_TRUE(service.ShouldShowSurveyModal());
}

}
