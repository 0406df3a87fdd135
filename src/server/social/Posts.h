#pragma once
#include "server/store/Player.h"
#include "wire/Social.h"

namespace Server {

// What a post says.
struct Achievement {
  Wire::FeedMessageActionType Type{};
  std::string Text;     // the name of a phrase and its detail, "post-level|7": readers get it in their own language
  std::string Picture;  // a path on this server; may be empty
};

// The posts that a player makes, reads and likes.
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

  void Add(const Achievement&, DateTime now);  // and drops the player's posts that are too old to be shown

  // The latest posts of those whom the player follows; those of all other players fill the room that is left.
  std::vector<Post> Feed(int most, DateTime now) const;

  std::optional<Guid> AuthorOf(const Guid& post) const;
  bool Like(const Guid& post);  // false if the player has liked it before

private:
  std::vector<Post> Latest(std::string_view authors, int most, DateTime now) const;
};

}
