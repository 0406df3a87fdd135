#pragma once
#include "server/store/Player.h"

namespace Server {

enum class TestGroup { Inactive, A, B, C };

// The groups of the A/B tests that a player is in. Only a developer puts anybody into one.
class TestGroups : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;
  static constexpr std::string_view CompletionPercentage = "CompletionPercentage";  // group B sees it
  static constexpr std::array Tests{CompletionPercentage};

  TestGroup In(std::string_view test) const;
  void Join(std::string_view test, TestGroup);
};

}
