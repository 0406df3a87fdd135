#pragma once
#include "server/store/Player.h"

namespace Server {

enum class TestGroup { Inactive, A, B, C };

// Only the developer's tools put a player into a group.
class TestGroups : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;
  static constexpr std::string_view CompletionPercentage = "CompletionPercentage";  // group B sees the percentage
  static constexpr std::array Tests{CompletionPercentage};

  TestGroup In(std::string_view test) const;
  void Join(std::string_view test, TestGroup);
};

}
