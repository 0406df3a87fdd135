/*
 * Keeps the accounts in SQL tables: players, the digests of the tokens that open them, the names
 * linked at networks, and the folders in which they play. Tokens, names and folders all lead to an
 * id, which PlayerWithId turns into a Player. The methods together keep the rule that a name
 * belongs to one player across all networks, which WithName relies on. The later table scripts
 * build on the earlier ones, so their order matters.
 */
#include "server/account/Players.h"

#include "platform/data/Digest.h"
#include "server/puzzles/Plays.h"
#include "server/store/Database.h"

namespace Server {

// The digest must be UNIQUE because other tables refer to it by foreign key. The cascades work
// only while SQLite enforces foreign keys on the connection.
const char* const Players::Tables = R"(
  CREATE TABLE IF NOT EXISTS players (id TEXT PRIMARY KEY, created TEXT, last_login TEXT);
  CREATE TABLE IF NOT EXISTS tokens (
    age_order INTEGER PRIMARY KEY,
    digest TEXT UNIQUE,
    player TEXT REFERENCES players ON DELETE CASCADE);
  CREATE TABLE IF NOT EXISTS unused_tokens (digest TEXT PRIMARY KEY REFERENCES tokens (digest) ON DELETE CASCADE);
  CREATE TABLE IF NOT EXISTS links (
    player TEXT REFERENCES players ON DELETE CASCADE,
    network INTEGER,
    account TEXT,
    PRIMARY KEY (player, network),
    UNIQUE (network, account));)";

// Erasing a player deletes the tokens by cascade, which fires this trigger too. The table has no
// foreign key, so the digests outlive the player and HasClosed can still find them.
const char* const Players::ClosedTokens = R"(
  CREATE TABLE closed_tokens (digest TEXT PRIMARY KEY);
  CREATE TRIGGER close_token AFTER DELETE ON tokens BEGIN
    INSERT OR IGNORE INTO closed_tokens (digest) VALUES (old.digest);
  END)";

const char* const Players::SignedOut = "ALTER TABLE links ADD COLUMN signed_out INTEGER DEFAULT FALSE";

// SQLite can't drop a primary key, so the table is copied and renamed. The old key allowed one
// name per player and network; the new one allows several, while a name at a network still leads
// to one player.
const char* const Players::SeveralNames = R"(
  CREATE TABLE new_links (
    player TEXT REFERENCES players ON DELETE CASCADE,
    network INTEGER,
    account TEXT,
    signed_out INTEGER DEFAULT FALSE,
    PRIMARY KEY (network, account));
  INSERT INTO new_links (player, network, account, signed_out) SELECT player, network, account, signed_out FROM links;
  DROP TABLE links;
  ALTER TABLE new_links RENAME TO links)";

const char* const Players::AllTokensKept = "DROP TABLE unused_tokens";

// With OR IGNORE a name stays as it was if its new form is taken at the same network: "ılker"
// becomes "ilker" unless "ilker" is there already.
const char* const Players::PlainNames = R"(
  UPDATE OR IGNORE links SET account =
    replace(replace(replace(replace(account, 'ı', 'i'), char(775), ''), char(160), ' '), 'ς', 'σ');
  UPDATE profiles SET lower_name = replace(replace(lower_name, 'ı', 'i'), 'ς', 'σ'))";

const char* const Players::Folders =
    "CREATE TABLE folders (name TEXT PRIMARY KEY, player TEXT REFERENCES players ON DELETE CASCADE)";

const char* const Players::OfferedLinks = R"(
  CREATE TABLE offered_links (
    token TEXT PRIMARY KEY REFERENCES tokens (digest) ON DELETE CASCADE,
    network INTEGER,
    account TEXT))";

// The links are filled from the folders first, while those still have the names as typed. Folders
// whose new name is taken stay unchanged in the update and are then deleted. Next, dense_rank
// gives all links of one player with the same name the same place: if A, who has played, and B are
// both "anna", A keeps "anna" at each network and B becomes "anna 2". The last update removes rows
// that would collide at a network. SQLite has no player_name itself, so the connection must
// provide it.
const char* const Players::OneNameOneGame = R"(
  INSERT OR IGNORE INTO links (player, network, account, signed_out)
    SELECT player, 4, name, TRUE FROM folders WHERE name != '';  -- 4 is GoogleSignIn
  UPDATE OR IGNORE folders SET name = player_name(name);
  DELETE FROM folders WHERE name != player_name(name);

  ALTER TABLE links ADD COLUMN typed TEXT;
  UPDATE links SET typed = account || iif(place > 1 OR player_name(account) = '', ' ' || place, '')
    FROM (SELECT rowid AS link, dense_rank() OVER (
            PARTITION BY player_name(account)
            ORDER BY player IN (SELECT player FROM plays) DESC,
                     player IN (SELECT player FROM folders WHERE name != ''), player) AS place
          FROM links)
    WHERE link = links.rowid;
  UPDATE OR REPLACE links SET account = player_name(typed))";

Player Players::Create(DateTime now) {
  Player player{database_, Guid::Random()};
  // The creation also counts as the first login, so Describe finds both dates for a new player.
  database_.Run("INSERT INTO players (id, created, last_login) VALUES (?, ?, ?)", player.Id, now, now);
  return player;
}

void Players::SetCreated(const Player& player, DateTime utc) {
  database_.Run("UPDATE players SET created = ? WHERE id = ?", utc, player.Id);
}

void Players::Erase(const Player& player) {
  database_.Run("DELETE FROM players WHERE id = ?", player.Id);
  // Must follow the delete, when the player's own rows no longer keep a puzzle in use.
  Plays::ForgetUnusedPuzzles(database_);
}

std::vector<Player> Players::All() const {
  std::vector<Player> players;
  for (const auto& id : database_.Column<Guid>("SELECT id FROM players")) players.push_back({database_, id});
  return players;
}

std::optional<Player> Players::WithToken(const Guid& token) const {
  // The digest is taken of the token's text, so every place that stores or looks up a token must
  // use the same ToString form.
  return PlayerWithId(database_.Value<Guid>("SELECT player FROM tokens WHERE digest = ?", Sha1(token.ToString())));
}

bool Players::HasClosed(const Guid& token) const {
  return database_.Value<int>("SELECT 1 FROM closed_tokens WHERE digest = ?", Sha1(token.ToString())).has_value();
}

std::optional<Player> Players::WithName(std::string_view typed) const {
  return PlayerWithId(database_.Value<Guid>("SELECT player FROM links WHERE account = player_name(?)", typed));
}

// Adds a token and leaves earlier ones valid, so an account can have several. The return value is
// the only chance to learn the token, as the table has just its digest.
Guid Players::GiveToken(const Player& player) {
  auto token = Guid::Random();
  database_.Run("INSERT INTO tokens (digest, player) VALUES (?, ?)", Sha1(token.ToString()), player.Id);
  return token;
}

void Players::NoteLogin(const Player& player, DateTime now) {
  database_.Run("UPDATE players SET last_login = ? WHERE id = ?", now, player.Id);
}

void Players::NoteFolder(const Player& player, std::string_view name) {
  // A folder leads to one player, so noting it again moves it to the latest one.
  constexpr auto sql =
      "INSERT INTO folders (name, player) VALUES (?, ?) ON CONFLICT DO UPDATE SET player = excluded.player";
  database_.Run(sql, name, player.Id);
  // The folder is stored even if its name is empty, but an empty name never becomes a link. A name
  // that already leads to a player is left alone.
  if (name.empty() || WithName(name)) return;
  // The link starts as signed out: WithName finds the player by it, but Links doesn't show it.
  database_.Run(
      "INSERT INTO links (player, network, account, typed, signed_out) VALUES (?1, ?2, player_name(?3), ?3, TRUE)",
      player.Id, Network::GoogleSignIn, name);
}

std::optional<Player> Players::InFolder(std::string_view name) const {
  return PlayerWithId(database_.Value<Guid>("SELECT player FROM folders WHERE name = ?", name));
}

Wire::PlayerRegisterModel Players::Describe(const Player& player, const Guid& token) const {
  // Both calls of value() throw if the player has no row, so the player must exist.
  auto created = database_.Value<DateTime>("SELECT created FROM players WHERE id = ?", player.Id).value();
  auto lastLogin = database_.Value<DateTime>("SELECT last_login FROM players WHERE id = ?", player.Id).value();
  return {.Id = player.Id, .Token = token, .LastAction = {lastLogin, TimeSpan::Zero}, .DateCreated = created};
}

void Players::Link(const Player& player, Network network, std::string_view typed) {
  // Must come before the insert, or it would sign out the new name as well. If a player signed in
  // as "anna" links "bea", the row of "anna" stays but is marked, and "bea" is the one that Links
  // shows.
  SignOut(player, network);
  // Takes the name from other players at all networks, not just this one, because WithName doesn't
  // look at the network.
  database_.Run("DELETE FROM links WHERE account = player_name(?) AND player != ?", typed, player.Id);
  // Linking a name again replaces its row. The new row has signed_out at its default FALSE and a
  // higher rowid, which LastName prefers.
  database_.Run("INSERT OR REPLACE INTO links (player, network, account, typed) VALUES (?1, ?2, player_name(?3), ?3)",
                player.Id, network, typed);
}

// The token must have come from GiveToken before, because the row refers to its digest. A token
// can carry one offer; a second insert breaks the primary key. The name is kept as typed, and Link
// gives it its plain form later.
void Players::LinkAtLogin(const Guid& token, Network network, std::string_view typed) {
  database_.Run("INSERT INTO offered_links (token, network, account) VALUES (?, ?, ?)", Sha1(token.ToString()), network,
                typed);
}

void Players::LinkWhatWasOffered(const Player& player, const Guid& token) {
  struct Offer {
    Server::Network Network{};
    std::string Account;
  };
  // Reads and removes the offer in one statement, so a later login with the same token links
  // nothing again.
  constexpr auto sql = "DELETE FROM offered_links WHERE token = ? RETURNING network, account";
  if (auto offer = database_.FirstRow<Offer>(sql, Sha1(token.ToString()))) Link(player, offer->Network, offer->Account);
}

void Players::SignOut(const Player& player, Network network) {
  database_.Run("UPDATE links SET signed_out = TRUE WHERE player = ? AND network = ?", player.Id, network);
}

Wire::LinkedNetworksModel Players::Links(const Player& player) const {
  // Gives an empty string for a network without a signed-in name. There is at most one such name,
  // because Link signs out the others first.
  auto accountAt = [&](Network network) {
    constexpr auto sql = "SELECT typed FROM links WHERE player = ? AND network = ? AND NOT signed_out";
    return database_.Value<std::string>(sql, player.Id, network).value_or("");
  };
  return {
      .FacebookId = accountAt(Network::Facebook),
      .AppleId = accountAt(Network::Apple),
      .GooglePlayGamesId = accountAt(Network::GooglePlayGames),
      .GoogleSignInId = accountAt(Network::GoogleSignIn),
  };
}

std::string Players::LastName(const Player& player) const {
  // FALSE sorts before TRUE, so a signed-in name comes first, and among equals the newest row.
  // With "cleo" signed in at row 3 and "bea" signed out at row 7, this gives "cleo"; once "cleo"
  // is signed out too, it gives "bea".
  constexpr auto sql = "SELECT typed FROM links WHERE player = ? ORDER BY signed_out, rowid DESC";
  return database_.Value<std::string>(sql, player.Id).value_or("");
}

std::optional<Player> Players::PlayerWithId(const std::optional<Guid>& id) const {
  if (!id) return {};
  return Player{database_, *id};
}

}
