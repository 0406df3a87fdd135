/*
 * Plays the questions in the server's asset folders, in nine languages, through the same check
 * that judges a player's guess. Language loads the content of one folder, Ask words a question,
 * and PuzzleOf makes it playable. One test makes sure that an answer's own forms lead back to it
 * and not to a neighbour, the other that articles, plurals, prepositions and case endings don't
 * get in the way.
 */
#include "mirel/games/consensus/ConsensusPuzzle.h"
#include "platform/text/Culture.h"
#include "server/content/Language.h"
#include "server/games/consensus/Questions.h"

namespace Mirel::Consensus {

namespace {

// A question as the game gets it, ready to be played.
ConsensusPuzzle PuzzleOf(const Wire::ConsensusModel& question) {
  ConsensusPuzzle puzzle;
  puzzle.Theme = question.Pergunta;
  for (const auto& [word, otherForms, share] : question.Respostas)
    puzzle.Answers.push_back({.Resposta = {word.RespostaNormalizada, word.Resposta},
                              .Percent = share,
                              .RespostasAlternativas = otherForms.value()});
  // Has to come after the answers are filled in, because it sorts them by share. One mistake is
  // enough, as a puzzle here takes a single guess.
  puzzle.InitPuzzle({.MaxMistakes = 1, .MinSimilarityPercentage = 0.8});
  return puzzle;
}

struct Language {
  explicit Language(std::string_view code)
      : Folder(std::filesystem::path(ASSETS "/server") / code), Questions(Folder), Phrasing(Folder) {}

  // The guess goes through TypedPhrase with the spelling of its language before it is judged. An
  // empty result means that no answer matched, which keeps it apart from a question that isn't in
  // the content.
  std::string AnswerTo(std::string_view question, std::string_view guess) const {
    for (const auto& asked : Questions.All)
      if (asked.Written.Pergunta == question) {
        auto puzzle = PuzzleOf(Ask(asked, Phrasing));
        auto result = puzzle.AttemptWord(Server::TypedPhrase(guess, Server::SpellingOf(Folder)).value());
        return result.Answer ? puzzle.Answers[*result.Answer].Resposta.R : "";
      }
    return "no such question";
  }

  // Stays above the other two members: they are initialised in order of declaration, and both are
  // built from this path.
  std::filesystem::path Folder;
  Server::Consensus::Questions Questions;
  Server::Consensus::Phrasing Phrasing;
};

}

// One guess in each third question: all of them would take minutes.
TEST(ConsensusContent, TakesNoAnswerForAnother) {
  for (const auto* code : {"en", "de", "es", "fr", "it", "nl", "pt", "ru", "tr"}) {
    Language language(code);
    for (std::size_t turn = 0; turn < language.Questions.All.size(); turn += 3) {
      auto puzzle = PuzzleOf(Ask(language.Questions.All[turn], language.Phrasing));
      // Moves the guess through the list from question to question: with eight answers, turns 0,
      // 3, 6 and 9 try answers 0, 3, 6 and 1.
      int index = int(turn % puzzle.Answers.size());
      const auto& answer = puzzle.Answers[index];
      auto guess = answer.RespostasAlternativas.empty() ? answer.Resposta.Rn : answer.RespostasAlternativas.back();
      EXPECT_EQ(puzzle.AttemptWord(guess).Answer, index) << puzzle.Theme << guess;
    }
  }
}

TEST(ConsensusContent, TakesAnswersAsPeopleSayThem) {
  struct {
    const char *language, *question, *guess, *answer;
  } cases[] = {
      {"en", "Name a popular pet.", "a puppy", "dog"},
      {"en", "Name something in a newspaper.", "crossword puzzle", "crossword"},
      {"en", "Name a way to get to work.", "take the bus", "bus"},
      {"en", "Name something parents tell children to do.", "brush my teeth", "brush teeth"},
      {"de", "Was liegt auf dem Nachttisch?", "das Handy", "handy"},
      {"de", "Wo muss man oft warten?", "beim Arzt", "arzt"},
      {"es", "Di una fruta amarilla.", "los limones", "limón"},
      {"fr", "Cite un fruit rouge.", "des cerises", "cerise"},
      {"it", "Di’ un frutto giallo.", "le banane", "banana"},
      {"nl", "Noem een gele vrucht.", "een banaan", "banaan"},
      {"pt", "Diga uma fruta amarela.", "os melões", "melão"},
      {"ru", "Чем знаменит Петербург?", "белыми ночами", "белые ночи"},
      {"ru", "Чем знаменит Петербург?", "Эрмитажем", "эрмитаж"},
      {"tr", "Duvara ne asılır?", "tablolar", "tablo"},
  };
  std::map<std::string, Language> languages;
  for (auto [code, question, guess, answer] : cases) {
    // Loads a language only at its first case; the later ones find it in the map.
    const auto& language = languages.try_emplace(code, code).first->second;
    // The content may write an answer with a capital, so both sides are compared in lower case.
    EXPECT_EQ(Platform::CasingCulture().Lower(language.AnswerTo(question, guess)), answer) << question << guess;
  }
}

}
