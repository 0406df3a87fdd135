/*
 * Offers a player survey questions one at a time and stores the answers. The questions come from a
 * content file and the answers go to the database, where they are kept under the question's text.
 * The identifier that the game sends back is only used to find that text again.
 */
#include "server/games/consensus/Survey.h"

#include "platform/text/Text.h"
#include "platform/text/Utf.h"
#include "server/api/Registry.h"
#include "server/config/Config.h"
#include "server/content/Content.h"
#include "server/content/ContentFile.h"
#include "server/store/Database.h"
#include "wire/Content.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server::Consensus {

namespace {

// In UTF-16 units.
constexpr int LongestAnswer = 30;

// The key allows one answer for each player and question, and the upsert in `AnswerSurvey` depends
// on it. A player's answers go when the player is deleted.
constexpr auto Tables = R"(
  CREATE TABLE IF NOT EXISTS survey_answers (
    player TEXT REFERENCES players ON DELETE CASCADE,
    question TEXT,
    answer TEXT,
    PRIMARY KEY (player, question));)";

struct Surveys {
  static constexpr std::string_view File = "consensus-survey.txt";

  explicit Surveys(const std::filesystem::path& languageFolder) {
    ContentFile file(languageFolder / File);
    for (const auto& line : file.Lines) {
      const auto& question = line.Fields.front();
      // The identifier is made from the text, so it stays the same each time the file is loaded. A
      // reworded question gets a new one and is asked again.
      All.push_back({.Id = Guid::FromName(Guid::One, question).ToString(), .Question = question});
    }
  }

  std::vector<Wire::ConsensusSurveyModel> All;
};

struct SurveyAnswer {
  std::string Id, Answer;
};
// Describes the members by name to generic code, so a new field has to be listed here too.
BOOST_DESCRIBE_STRUCT(SurveyAnswer, (), (Id, Answer))

const std::vector<Wire::ConsensusSurveyModel>& SurveysFor(const Call& call) {
  return call.Content.Load<Surveys>(call.Content.LanguageWith(Surveys::File, call.Language)).All;
}

Wire::PlayerConsensusSurveyModel GetSurvey(const Call& call, const Player& player) {
  if (!ConfigFor(call, player).Puzzle.ConsensusSurvey.Enabled) return {};
  auto answered = call.Database.Column<std::string>("SELECT question FROM survey_answers WHERE player = ?", player.Id);
  // Takes the first unanswered question in the order of the file.
  for (const auto& survey : SurveysFor(call))
    if (std::ranges::count(answered, survey.Question) == 0) return {.Available = true, .Survey = survey};
  return {};
}

// A second answer to the same question replaces the first.
Reply<> AnswerSurvey(const Call& call, const Player& player, const SurveyAnswer& sent) {
  const auto& surveys = SurveysFor(call);
  // Searches the list for the call's language, so an identifier that isn't in it is refused.
  auto survey = std::ranges::find(surveys, sent.Id, &Wire::ConsensusSurveyModel::Id);
  if (survey == surveys.end()) return Refuse("There is no such survey");
  if (IsBlank(sent.Answer)) return Refuse("The answer is empty", ApiResponseStatus::InputError);

  call.Database.Run(R"(INSERT INTO survey_answers (player, question, answer) VALUES (?, ?, trim(?))
                       ON CONFLICT DO UPDATE SET answer = excluded.answer)",
                    player.Id, survey->Question, CutToUtf16(sent.Answer, LongestAnswer));
  return {};
}

}

void RegisterSurvey(Registry& registry) {
  registry.AddTables(Tables);
  registry.Add(Wire::MirelApiEndpoint.GetConsensusSurvey, GetSurvey);
  registry.Add(Wire::MirelApiEndpoint.AnswerConsensusSurvey, AnswerSurvey);
}

}
