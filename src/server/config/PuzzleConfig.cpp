#include "server/config/Config.h"
#include "server/games/Games.h"
#include "server/games/hashtag/Hashtag.h"

namespace Server {

Wire::PuzzleConfigModel PuzzleConfig(const Call& call) {
  return {
      .Crossword = {.ShowTileNumbers = true, .PowerUpLetterBomb = {.Enabled = true, .DefaultSize = 5, .MiniSize = 3}},
      .Sudoku = {.LimiteDeErros = 3, .MoreMistakes = 2},
      .Permuto = {.CoinsPerBonusEnabled = true, .CoinsPerBonusAmount = 2},
      .Connected = {.MaxMoves = 4, .MoreMoves = 2},
      .ConnectedHard = {.MaxMoves = 4, .MoreMoves = 2},
      .Cryptogram = {.MaxMistakes = 3, .MoreMistakes = 2},
      .CryptogramHard = {.MaxMistakes = 3, .MoreMistakes = 2},
      .WordChain = {.MaxMistakes = 4, .MoreMistakes = 2, .LettersToShowByMistake = 1},
      .WordChainHard = {.MaxMistakes = 6, .MoreMistakes = 2, .LettersToShowByMistake = 1},
      .SecretWord = {.MaxMoves = 10, .MoreMoves = 5, .MinSimilarityPercentage = 0.8, .ShowPossibleLetters = true},
      .SecretWordHard = {.MaxMoves = 8, .MoreMoves = 4, .MinSimilarityPercentage = 0.8, .ShowPossibleLetters = false},
      .Consensus = {.MaxMistakes = 5,
                    .MoreMistakes = 2,
                    .MinSimilarityPercentage = 0.8,
                    .LettersToShowByCorrectAnswer = 1,
                    .LettersToShowByMistake = 1},
      .ConsensusHard = {.MaxMistakes = 5,
                        .MoreMistakes = 2,
                        .MinSimilarityPercentage = 0.8,
                        .LettersToShowByCorrectAnswer = 0,
                        .LettersToShowByMistake = 1},
      .ConsensusSurvey = {.Enabled = true},
      .Hashtag = {.MaxMoves = Hashtag::MaxMoves, .MoreMoves = 5},
      .HashtagHard = {.MaxMoves = Hashtag::MaxMoves, .MoreMoves = 4},
      .Password = {.UltimaAtualizacaoDicionarioUtc = DateTime(2024, 1, 1, {}, DateTimeKind::Utc)},
      .Rungle = {.TempoLimite = TimeSpan(0, 2, 0),
                 .MoreTime = TimeSpan(0, 0, 30),
                 .CooldownLetraTrocada = TimeSpan(0, 0, 10),
                 .SkipLimit = 3,
                 .SkipPenalty = TimeSpan(0, 0, 5)},
      .RungleHard = {.TempoLimite = TimeSpan(0, 1, 40),
                     .MoreTime = TimeSpan(0, 0, 30),
                     .CooldownLetraTrocada = TimeSpan(0, 0, 15),
                     .SkipLimit = 2,
                     .SkipPenalty = TimeSpan(0, 0, 5)},
      .RungleNew = {.Enabled = true, .MaxMistakes = 3, .MoreMistakes = 2},

      .PuzzleDisplayOrder = {.Order = GamesOffered(call)},
      .AdsControl = {.Enabled = true, .MinPuzzlesCompleted = 0},
      .ShopOfferCooldown = TimeSpan(24, 0, 0),
      .ShopOfferBeforeAd = false,
      .GiveUpOfferCooldown = TimeSpan(0, 0, 1),
      .DailyPuzzleStatisticsMininimoJogos = 3,
  };
}

}
