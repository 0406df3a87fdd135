#pragma once
#include "server/social/Avatars.h"
#include "server/store/Player.h"

namespace Server {

// What a player shows to the others. Names need not be unique: the code tells players apart.
class Profile : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  struct Origin {
    std::string Language, Country;
  };

  bool Exists() const;
  void SetName(std::string_view);  // the first name makes the profile

  Origin GetOrigin() const;
  void SetOrigin(const Origin&);

  bool Owns(const Avatar&) const;
  void Acquire(const Avatar&);
  void Wear(const Avatar&);

private:
  std::string UnusedCode() const;
};

}
