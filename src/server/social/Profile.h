#pragma once
#include "server/social/Avatars.h"
#include "server/store/Player.h"

namespace Server {

// What other players can see of a player. Several players may have the same name, but each has a code of their own.
class Profile : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  struct Origin {
    std::string Language, Country;
  };

  bool Exists() const;
  void SetName(std::string_view);  // the first call creates the profile

  Origin GetOrigin() const;
  void SetOrigin(const Origin&);

  bool Owns(const Avatar&) const;
  void Acquire(const Avatar&);
  void Wear(const Avatar&);

private:
  std::string UnusedCode() const;
};

}
