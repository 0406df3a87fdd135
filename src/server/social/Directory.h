#pragma once
#include "server/api/Call.h"
#include "server/store/Player.h"
#include "wire/Social.h"

namespace Server {

// The profiles on this server, as one player sees them.
class Directory {
public:
  using Entry = Wire::OtherBasicProfileModel;

  Directory(const Call& call, const Player& viewer) : call_(call), viewer_(viewer.Id) {}

  std::optional<Entry> WithId(const Guid&) const;
  std::optional<Entry> WithCode(std::string_view) const;
  std::vector<Entry> WithIds(const std::vector<Guid>&) const;  // in no particular order

  // Both functions return the latest first.
  std::vector<Entry> Followers() const;
  std::vector<Entry> Followees() const;

  // Finds players by a part of the name or the whole code. The most similar names come first. The viewer is left out.
  std::vector<Entry> Search(std::string_view text, int limit) const;
  // Returns players whom the viewer doesn't follow: first followers, then friends of friends, then new players.
  std::vector<Entry> Suggestions(int limit) const;

private:
  // `clauses` follow "FROM profiles". In them "?1" is the viewer, and the `values` begin with "?2".
  template <class... Values>
  std::vector<Entry> Select(std::string_view clauses, const Values&...) const;

  const Call& call_;
  Guid viewer_;
};

}
