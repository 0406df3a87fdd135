/*
 * Stores what a player shows to others, and which avatars they bought. SetName creates the row
 * that the other setters update, so until then SetOrigin and Wear change nothing. Purchases are
 * kept in a table of their own, apart from the avatar in use.
 */
#include "server/social/Profile.h"

#include <random>

#include "platform/text/Names.h"
#include "server/store/Database.h"

namespace Server {

const char* const Profile::Tables = R"(
  CREATE TABLE IF NOT EXISTS profiles (
    player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE,
    code TEXT UNIQUE,
    name TEXT,
    lower_name TEXT,
    avatar INTEGER,
    avatar_chosen INTEGER DEFAULT FALSE,
    language TEXT DEFAULT '',
    country TEXT DEFAULT '');
  CREATE TABLE IF NOT EXISTS bought_avatars (
    player TEXT REFERENCES players ON DELETE CASCADE,
    avatar INTEGER,
    PRIMARY KEY (player, avatar));)";

bool Profile::Exists() const {
  return database_.Value<int>("SELECT 1 FROM profiles WHERE player = ?", player_).has_value();
}

void Profile::SetName(std::string_view name) {
  // A later change of name keeps the code and the avatar from the first call.
  if (!Exists())
    database_.Run("INSERT INTO profiles (player, code, avatar) VALUES (?, ?, ?)", player_, UnusedCode(),
                  Avatar::ForNewcomer(name).Number);
  database_.Run("UPDATE profiles SET name = ?, lower_name = ? WHERE player = ?", name, PlainName(name), player_);
}

Profile::Origin Profile::GetOrigin() const {
  // value() throws if there is no row, so the profile must exist.
  return database_.FirstRow<Origin>("SELECT language, country FROM profiles WHERE player = ?", player_).value();
}

void Profile::SetOrigin(const Origin& origin) {
  // The last condition skips the write when neither value has changed.
  database_.Run(R"(UPDATE profiles SET language = ?1, country = ?2
                   WHERE player = ?3 AND (language, country) != (?1, ?2))",
                origin.Language, origin.Country, player_);
}

bool Profile::Owns(const Avatar& avatar) const {
  constexpr auto sql = "SELECT 1 FROM bought_avatars WHERE player = ? AND avatar = ?";
  return avatar.Price == 0 || database_.Value<int>(sql, player_, avatar.Number);
}

void Profile::Acquire(const Avatar& avatar) {
  // A second row for the same avatar breaks the primary key, so callers check Owns first.
  database_.Run("INSERT INTO bought_avatars (player, avatar) VALUES (?, ?)", player_, avatar.Number);
}

void Profile::Wear(const Avatar& avatar) {
  database_.Run("UPDATE profiles SET avatar = ?, avatar_chosen = TRUE WHERE player = ?", avatar.Number, player_);
}

std::string Profile::UnusedCode() const {
  constexpr std::string_view signs = "23456789ABCDEFGHJKLMNPQRSTUVWXYZ";  // leaves out signs that look alike
  std::random_device random;
  std::string code(6, ' ');
  // Draws again while the code is taken. The 32 signs make about a billion codes of six, so
  // repeats are rare while players are far fewer.
  do {
    std::ranges::generate(code, [&] { return signs[random() % signs.size()]; });
  } while (database_.Value<int>("SELECT 1 FROM profiles WHERE code = ?", code));
  return code;
}

}
