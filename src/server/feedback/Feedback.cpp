/*
 * Stores the opinions that players send, each cut to a fixed length, and registers the table and
 * the call for this.
 */
#include "server/feedback/Feedback.h"

#include "platform/text/Utf.h"
#include "server/api/Registry.h"
#include "server/store/Database.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

// Counted in UTF-16 units. The cut comes before the insert, so two texts that differ only after
// this limit count as the same text.
constexpr int LongestText = 1000;

// A player whose call got no answer may send the same text again. It is stored once.
constexpr auto Tables = R"(
  CREATE TABLE IF NOT EXISTS feedback (
    player TEXT REFERENCES players ON DELETE CASCADE,
    text TEXT,
    sent TEXT,
    PRIMARY KEY (player, text));)";

struct Opinion {
  std::string Feedback;
};
BOOST_DESCRIBE_STRUCT(Opinion, (), (Feedback))

void KeepFeedback(const Call& call, const Player& player, const Opinion& opinion) {
  // A repeated text is ignored without an error, and the row keeps the time of the first one.
  call.Database.Run("INSERT OR IGNORE INTO feedback (player, text, sent) VALUES (?, ?, ?)", player.Id,
                    CutToUtf16(opinion.Feedback, LongestText), call.Now);
}

}

void RegisterFeedback(Registry& registry) {
  registry.AddTables(Tables);
  registry.Add(Wire::MirelApiEndpoint.RateUsFeedback, KeepFeedback);
}

}
