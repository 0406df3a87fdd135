/*
 * Describes a word search and a player's play of it. The board isn't stored as a grid: it is the
 * sum of the letters of all words and the loose letters, each with its own position. A play lists
 * the words with the colour in which each was found. The request form adds Assinatura and whether
 * the words were found in order, which the results leave out.
 */
#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

// The position is counted from 0, to the right and downwards.
struct PositionCoordinate {
  int X = 0;
  int Y = 0;
};
RECORD(PositionCoordinate, X, Y)

struct SearchLetter {
  std::string Letra;
  PositionCoordinate Posicao;
};
RECORD(SearchLetter, Letra, Posicao)

struct SearchWord {
  std::string Palavra;
  std::string PalavraNormalizada;
  // Each letter brings its own position, so no direction or start is stored for the word.
  std::vector<SearchLetter> Letras;
};
RECORD(SearchWord, Palavra, PalavraNormalizada, Letras)

struct SearchModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::string Theme;
  std::vector<SearchWord> Words;
  std::vector<SearchLetter> LooseLetters;  // the letters in cells that no word covers
};
RECORD(SearchModel, Id, Assinatura, Language, Country, Theme, Words, LooseLetters)

// None means that the word wasn't found.
enum class SearchSnakeColor {
  None,
  FrenchRaspberry,
  SafetyOrange,
  PhilippineYellow,
  DarkLemonLime,
  BlueMunsell,
  PersianBlue,
  DeepLilac,
  BrilliantRose,
  WaterfallBlue,
};

struct PlayerWordSearchPlayWordInfo {
  std::string Word;
  // Starts as None, so a word counts as not found until a colour is set.
  SearchSnakeColor Color{};
};
RECORD(PlayerWordSearchPlayWordInfo, Word, Color)

struct PlayerSearchPlay {
  Guid Puzzle;
  DateTimeOffset Date;
  DateTimeOffset DataDoPlayer;
  TimeSpan Elapsed;
  bool GaveUp = false;
  std::vector<PlayerWordSearchPlayWordInfo> Words;  // all words of the puzzle
};
RECORD(PlayerSearchPlay, Puzzle, Date, DataDoPlayer, Elapsed, GaveUp, Words)

struct PlayerSearchPlayRequest : PlayerSearchPlay {
  Guid Assinatura;
  bool FoundInOrder = false;
};
RECORD_FROM(PlayerSearchPlay, PlayerSearchPlayRequest, Assinatura, FoundInOrder)

using PlayerSearchPlayResult = BasePuzzleResultModel<PlayerSearchPlay, PlayerSearchStats, SearchModel>;
using PlayerSearchPlayCompleteDailyResult = BasePlayerCompleteResult<PlayerSearchPlayResult>;
using PlayerSearchPlayCompleteUnlimitedResult = BasePlayerCompleteUnlimitedResult<PlayerSearchPlayResult, SearchModel>;

}
