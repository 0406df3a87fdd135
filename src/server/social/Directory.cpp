/*
 * Reads profiles from the database in the form that one viewer gets. The public queries differ
 * just in the clauses they pass to Select, which joins them to the shared SELECT, binds the viewer
 * as the first value and turns the rows into entries. The follow flags are therefore computed for
 * the viewer in the same query.
 */
#include "server/social/Directory.h"

#include "platform/text/Names.h"
#include "server/social/Avatars.h"
#include "server/store/Database.h"

namespace Server {

namespace {

struct ProfileRow {
  Guid Player;
  std::string Name, Code;
  int Avatar = 0;
  bool AvatarChosen = false, FollowsYou = false, Followed = false;
};

// The text ends with a space because Select puts the clauses right behind it. The column order
// matches the fields of ProfileRow.
constexpr std::string_view SelectProfiles = R"(
  SELECT player, name, code, avatar, avatar_chosen,
    EXISTS (SELECT 1 FROM follows WHERE follower = player AND followee = ?1) AS follows_you,
    EXISTS (SELECT 1 FROM follows WHERE follower = ?1 AND followee = player) AS followed
  FROM profiles )";

Directory::Entry Describe(const Call& call, ProfileRow row) {
  Directory::Entry entry;
  entry.Id = row.Player;
  entry.Username = std::move(row.Name);
  entry.Code = std::move(row.Code);
  entry.AvatarType = row.AvatarChosen ? Wire::ProfileAvatarType::Id : Wire::ProfileAvatarType::Default;
  entry.AvatarNum = row.Avatar;
  // A default avatar still sends its number, but no picture.
  if (row.AvatarChosen) entry.AvatarImage = Avatar::Picture(call, row.Avatar);
  entry.FollowsYou = row.FollowsYou;
  entry.Followed = row.Followed;
  return entry;
}

std::optional<Directory::Entry> FirstOf(std::vector<Directory::Entry> entries) {
  if (entries.empty()) return {};
  return std::move(entries.front());
}

}

template <class... Values>
std::vector<Directory::Entry> Directory::Select(std::string_view clauses, const Values&... values) const {
  auto sql = fmt::format("{}{}", SelectProfiles, clauses);
  std::vector<Entry> entries;
  for (auto& row : call_.Database.Rows<ProfileRow>(sql.c_str(), viewer_, values...))
    entries.push_back(Describe(call_, std::move(row)));
  return entries;
}

std::optional<Directory::Entry> Directory::WithId(const Guid& id) const {
  return FirstOf(Select("WHERE player = ?2", id));
}

std::optional<Directory::Entry> Directory::WithCode(std::string_view code) const {
  return FirstOf(Select("WHERE code = ?2", code));
}

std::vector<Directory::Entry> Directory::WithIds(const std::vector<Guid>& ids) const {
  // The ids travel as one JSON array, so the SQL stays the same for any number of them. An id that
  // occurs twice still gives one entry.
  return Select("WHERE player IN (SELECT value FROM json_each(?2))", ids);
}

std::vector<Directory::Entry> Directory::Followers() const {
  return Select("JOIN follows f ON f.follower = player WHERE f.followee = ?1 ORDER BY f.rowid DESC");
}

std::vector<Directory::Entry> Directory::Followees() const {
  return Select("JOIN follows f ON f.followee = player WHERE f.follower = ?1 ORDER BY f.rowid DESC");
}

std::vector<Directory::Entry> Directory::Search(std::string_view text, int limit) const {
  // Sorts by where the text begins in the name: for "ana", "Ana" (1) comes before "Mariana" (5). A
  // player found by the code alone has position 0 and so comes first.
  return Select(R"(WHERE player != ?1 AND (instr(lower_name, ?2) > 0 OR code = upper(?2))
                   ORDER BY instr(lower_name, ?2), length(name), lower_name LIMIT ?3)",
                PlainName(text), limit);
}

std::vector<Directory::Entry> Directory::Suggestions(int limit) const {
  // The conditions count as 1 or 0, so DESC puts the players who meet them first. Each later
  // condition just breaks ties of the one before.
  return Select(R"(WHERE player != ?1 AND NOT followed
                   ORDER BY
                     follows_you DESC,
                     player IN (SELECT theirs.followee FROM follows mine
                                JOIN follows theirs ON theirs.follower = mine.followee WHERE mine.follower = ?1) DESC,
                     profiles.rowid DESC
                   LIMIT ?2)",
                limit);
}

}
