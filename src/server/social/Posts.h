#pragma once
#include "server/store/Player.h"
#include "wire/Social.h"

namespace Server {

struct Achievement {
  Wire::FeedMessageActionType Type{};
  // The name of a phrase and its detail, such as "post-level|7"; each reader sees it in their own language.
  std::string Text;
  std::string Picture;  // a path on this server, or empty
};

class Posts : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;
  static constexpr int DaysShown = 14;

  struct Post {
    Guid Id, Author;
    Wire::FeedMessageActionType Type{};
    std::string Text, Picture;
    DateTime Created;
    int Likes = 0;
  };

  void Add(const Achievement&, DateTime now);  // also deletes the player's posts that are too old to be shown

  // If those whom the player follows have fewer than `most` posts, posts of other players come after them.
  std::vector<Post> Feed(int most, DateTime now) const;

  std::optional<Guid> AuthorOf(const Guid& post) const;
  bool Like(const Guid& post);  // returns false if the player has already liked it

private:
  std::vector<Post> Latest(std::string_view authors, int most, DateTime now) const;
};

}
