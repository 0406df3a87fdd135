#include "server/games/rungle/Rungle.h"

#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "server/content/Answers.h"
#include "server/content/ClueBank.h"
#include "server/content/Content.h"
#include "server/content/Language.h"
#include "server/puzzles/Cycle.h"
#include "server/puzzles/WordGraph.h"
#include "wire/puzzle/Rungle.h"

namespace Server::Rungle {

namespace {

constexpr int Length = 4;
constexpr int RegularRungs = 8, HardRungs = 10;
constexpr int Tries = 100;
constexpr std::size_t FewestStarts = 150;  // with fewer, the same few ladders would keep coming

using Ladder = std::vector<WordGraph::Step>;

// The answers that have a clue in the crossword's bank. Only a word's first clue is written to fit no word one letter
// away, so hard puzzles take it too.
struct Rungs {
  explicit Rungs(const std::filesystem::path& languageFolder);
  Rungs(const std::filesystem::path& languageFolder, std::initializer_list<WordKind>);

  std::vector<Letters> Words;
  std::vector<std::string> Clues;  // by word
  std::vector<bool> IsRare;        // by word
  WordGraph Graph{{}};
  std::vector<int> Starts;
};

// A language with few ladders gets its plurals and other forms too.
Rungs::Rungs(const std::filesystem::path& languageFolder) : Rungs(languageFolder, {WordKind::Common, WordKind::Rare}) {
  if (Starts.size() < FewestStarts) *this = Rungs(languageFolder, {WordKind::Common, WordKind::Rare, WordKind::Form});
}

Rungs::Rungs(const std::filesystem::path& languageFolder, std::initializer_list<WordKind> kinds) {
  ClueBank bank(languageFolder);
  const auto& culture = SpellingOf(languageFolder).Culture;
  for (const auto& answer : Answers(languageFolder).Of(Length, kinds)) {
    const auto* clued = bank.Find(answer.Word.Upper(culture).Codes);
    if (!clued) continue;
    Words.push_back(answer.Word);
    Clues.push_back(clued->Clues.front());
    IsRare.push_back(answer.Kind == WordKind::Rare);
  }

  Graph = WordGraph(Words);
  for (int word = 0; word < std::ssize(Words); ++word)
    if (!IsRare[word] && Graph.StepsFrom(word).size() >= 3) Starts.push_back(word);
}

// Walks at random, never back to within one letter of an earlier word. A dead end leaves the ladder short.
Ladder Walk(const Rungs& rungs, int start, bool isHard, Random& random) {
  Ladder ladder;
  std::set passed{start};
  for (int word = start; std::ssize(ladder) < (isHard ? HardRungs : RegularRungs); word = ladder.back().Word) {
    std::vector<WordGraph::Step> choices;
    for (auto step : rungs.Graph.StepsFrom(word)) {
      bool isNew = passed.insert(step.Word).second;
      if (isNew && (isHard || !rungs.IsRare[step.Word])) choices.push_back(step);
    }
    if (choices.empty()) break;
    ladder.push_back(random.Pick(choices));
  }
  return ladder;
}

// It has its full height, changes every place, and if it is hard has rare words.
bool IsGood(const Rungs& rungs, const Ladder& ladder, bool isHard) {
  std::set<int> places;
  int rareWords = 0;
  for (auto [word, place] : ladder) {
    places.insert(place);
    if (rungs.IsRare[word]) ++rareWords;
  }
  if (places.size() < Length) return false;
  return isHard ? ladder.size() == HardRungs && rareWords >= 2 : ladder.size() == RegularRungs;
}

Wire::RungleModel Describe(const Rungs& rungs, int start, const Ladder& ladder) {
  Wire::RungleModel model{.Tamanho = Length, .StarterWord = rungs.Words[start].ToString()};
  for (auto [word, place] : ladder)
    model.Fases.push_back({
        .Numero = int(model.Fases.size()) + 1,
        .Dica = rungs.Clues[word],
        .Resposta = rungs.Words[word].ToString(),
        .LetraTrocadaIndice = place,
        .LetraTrocada = ToUtf8(rungs.Words[word][place]),
    });
  return model;
}

Wire::RungleModel Make(Order& order) {
  const auto& rungs = order.Content.Load<Rungs>(order.Language);
  bool isHard = order.Slot.Mode == Mode::Hard;
  return MakeInTurn(order.Slot, rungs.Starts, [&](int start) -> std::optional<Wire::RungleModel> {
    for (int attempt = 0; attempt < Tries; ++attempt) {
      auto ladder = Walk(rungs, start, isHard, order.Random);
      if (IsGood(rungs, ladder, isHard)) return Describe(rungs, start, ladder);
    }
    return {};
  });
}

bool IsWon(const Wire::RungleModel& puzzle, const Wire::PlayerRunglePlay& play) {
  return play.WordsCompleted == std::ssize(puzzle.Fases);
}

}

Game TheGame() {
  return Game(Rules<Wire::RungleModel, Wire::PlayerRunglePlay, Wire::RungleStatisticsModel>{
      .Type = Wire::PuzzleType::Rungle,
      .Endpoints = &Wire::MirelApiEndpoint.Rungle,
      .Record = &Wire::PlayerStatisticsModel::Rungle,
      .Content = "clues/4.txt",
      .Make = Make,
      .IsWon = IsWon,
  });
}

}
