#pragma once
#include "wire/puzzle/Completion.h"
#include "wire/puzzle/Position.h"

namespace Wire {

enum class CrosswordSize { Unknown = 0, Mini = 10, Small = 20, Medium = 30, Large = 40 };
enum class CrosswordDifficulty { Unknown = 0, Easy = 10, Medium = 20, Hard = 30 };

struct CrosswordDimensao {
  int Width = 0;
  int Height = 0;
  CrosswordSize Tamanho{};
};
RECORD(CrosswordDimensao, Width, Height, Tamanho)

// An entry: its clue and its answer.
struct CrosswordCifra {
  Guid Id;
  std::string Dica;
  std::string Resposta;
  std::string RespostaNormalizada;  // has one letter for each tile
  PositionModel Position;
};
RECORD(CrosswordCifra, Id, Dica, Resposta, RespostaNormalizada, Position)

struct CrosswordModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  Guid Grid;  // the id of the board's pattern
  CrosswordDimensao Dimensao;
  CrosswordDifficulty Difficulty{};
  std::vector<CrosswordCifra> Cifras;
};
RECORD(CrosswordModel, Id, Assinatura, Language, Grid, Dimensao, Difficulty, Cifras)

struct PlayerCrosswordPlay : BasePuzzlePlay {
  std::vector<Guid> Cifras;  // the entries that the player has solved
  int Words = 0;             // the number of all entries
  int Tiles = 0;
  bool SemValidacao = false;    // the player has typed letters and used no power-ups
  bool ApenasPowerUps = false;  // the player has used power-ups and typed no letters
};
RECORD_FROM(BasePuzzlePlay, PlayerCrosswordPlay, Cifras, Words, Tiles, SemValidacao, ApenasPowerUps)

using PlayerCrosswordPlayResult = BasePuzzleResultModel<PlayerCrosswordPlay, CrosswordStatisticsModel, CrosswordModel>;
using PlayerCrosswordCompleteDailyResult = BasePlayerCompleteResult<PlayerCrosswordPlayResult>;
using PlayerCrosswordCompleteUnlimitedResult =
    BasePlayerCompleteUnlimitedResult<PlayerCrosswordPlayResult, CrosswordModel>;

}
