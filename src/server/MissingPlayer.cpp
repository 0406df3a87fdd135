/*
 * Detects a folder that was played in but has lost the document naming its player, and words the
 * error for it. Documents are found under the MD5 of a type's name.
 */
#include "server/MissingPlayer.h"

#include "platform/data/Digest.h"
#include "server/Server.h"

namespace Server {

using std::filesystem::path;

static path PlayerDocument(const path& documents) { return documents / Md5("Tav.Mirel.Domain.Player"); }

bool LacksPlayer(const path& documents) {
  auto settings = documents / Md5("Tav.Mirel.Domain.Settings");  // every player has some
  return std::filesystem::exists(settings) && !std::filesystem::exists(PlayerDocument(documents));
}

// Names the single document if its folder exists, and otherwise the whole folder.
MissingPlayer::MissingPlayer(const path& documents)
    : runtime_error(fmt::format(
          "{} is missing. It says which of this game's players you are: put it back, or put an empty folder in the "
          "place of {} to begin anew. A game to which you gave a name opens again when you sign in with it.",
          (std::filesystem::exists(documents) ? PlayerDocument(documents) : documents).string(), documents.string())) {}

}
