#pragma once
#include "wire/Prizes.h"
#include "wire/TextMap.h"
#include "wire/puzzle/PuzzleType.h"

namespace Wire {

enum class NewsActionType { None, ExternalUrl };
enum class NewsTag { Unknown, Updates, TechnicalIssues, Events, Community, General = 6 };

struct NewsMessageModel {
  std::string Identificador;
  NewsTag Category{};
  ImageModel Image;
  std::string Title;
  std::string Body;
  DateTime ReleaseDate;
  NewsActionType Action{};                  // what the item's button does
  std::optional<TextMap> ActionParameters;  // the first value is the address to open
};
RECORD(NewsMessageModel, Identificador, Category, Image, Title, Body, ReleaseDate, Action, ActionParameters)

// The newest item is first.
struct NewsMessageListModel {
  std::vector<NewsMessageModel> News;
};
RECORD(NewsMessageListModel, News)

// An invitation to try a game that isn't out yet.
struct PlayTestOfferModel {
  bool Enabled = false;
  Wire::PuzzleType PuzzleType{};
  int TotalPuzzles = 0;
  int TotalTimesToShow = 0;
  int LevelToAppear = 0;
  int Iteration = 0;  // the player's counts begin again when this number changes
};
RECORD(PlayTestOfferModel, Enabled, PuzzleType, TotalPuzzles, TotalTimesToShow, LevelToAppear, Iteration)

struct PlayTestOfferSurveyModel {
  std::optional<std::vector<PrizeModel>> PrizesList;
};
RECORD(PlayTestOfferSurveyModel, PrizesList)

// The answers become a puzzle later.
struct ConsensusSurveyModel {
  std::string Id;
  std::string Question;
  std::string Answer;
};
RECORD(ConsensusSurveyModel, Id, Question, Answer)

struct PlayerConsensusSurveyModel {
  bool Available = false;
  std::optional<ConsensusSurveyModel> Survey;
};
RECORD(PlayerConsensusSurveyModel, Available, Survey)

}
