/*
 * Stores the posts and likes of players and picks the posts for a feed. Add drops the author's
 * expired posts before it inserts a new one, and Feed asks Latest twice, for followed players and
 * then for others. Both use the same span of days.
 */
#include "server/social/Posts.h"

#include "server/calendar/Day.h"
#include "server/store/Database.h"

namespace Server {

const char* const Posts::Tables = R"(
  CREATE TABLE IF NOT EXISTS posts (
    age_order INTEGER PRIMARY KEY,
    id TEXT UNIQUE,
    author TEXT REFERENCES profiles ON DELETE CASCADE,
    type INTEGER,
    text TEXT,
    picture TEXT,
    created TEXT,
    day INTEGER);
  CREATE INDEX IF NOT EXISTS posts_by_author ON posts (author, day);
  CREATE TABLE IF NOT EXISTS likes (
    post TEXT REFERENCES posts (id) ON DELETE CASCADE,
    player TEXT REFERENCES players ON DELETE CASCADE,
    PRIMARY KEY (post, player));
  CREATE INDEX IF NOT EXISTS likes_by_player ON likes (player);)";

void Posts::Add(const Achievement& achievement, DateTime now) {
  // If today is day 100, this deletes days up to 86, and Latest shows days 87 to 100.
  database_.Run("DELETE FROM posts WHERE author = ? AND day <= ?", player_, DayOf(now) - DaysShown);
  database_.Run("INSERT INTO posts (id, author, type, text, picture, created, day) VALUES (?, ?, ?, ?, ?, ?, ?)",
                Guid::Random(), player_, achievement.Type, achievement.Text, achievement.Picture, now, DayOf(now));
}

std::vector<Posts::Post> Posts::Feed(int most, DateTime now) const {
  auto posts = Latest("author IN (SELECT followee FROM follows WHERE follower = ?1)", most, now);
  // Fills the places left: with a limit of 20 and 15 posts from followed players, up to 5 more.
  // The reader's own posts are left out.
  auto others = Latest("author != ?1 AND author NOT IN (SELECT followee FROM follows WHERE follower = ?1)",
                       most - int(posts.size()), now);
  std::ranges::move(others, std::back_inserter(posts));
  return posts;
}

std::vector<Posts::Post> Posts::Latest(std::string_view authors, int most, DateTime now) const {
  // `authors` becomes part of the SQL, so it must be a fixed condition, with the player as ?1. The
  // inner query applies the limit first, and likes are counted just for the posts it picks.
  auto sql = fmt::format(R"(
    SELECT id, author, type, text, picture, created, (SELECT count(*) FROM likes WHERE post = id) FROM posts
    WHERE age_order IN (
      SELECT age_order FROM posts WHERE {} AND day > ?2 AND day <= ?2 + ?4 ORDER BY age_order DESC LIMIT ?3)
    ORDER BY age_order DESC)",
                         authors);
  return database_.Rows<Post>(sql.c_str(), player_, DayOf(now) - DaysShown, most, DaysShown);
}

std::optional<Guid> Posts::AuthorOf(const Guid& post) const {
  return database_.Value<Guid>("SELECT author FROM posts WHERE id = ?", post);
}

bool Posts::Like(const Guid& post) {
  return database_.Run("INSERT OR IGNORE INTO likes (post, player) VALUES (?, ?)", post, player_) > 0;
}

}
