#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/task/Task.h"

namespace Platform {

enum class Outcome {
  Ok,
  Fail,    // it breaks
  Refuse,  // it works, and the answer is no
  Late,    // Ok, after StandIn::LateSeconds
  Silent,  // it never answers
};

// One question that a phone's plug-in would answer. Each has a name by which tests and scripts choose its outcome:
//
//   StandIn AdLoad("ad-load");                 // at namespace scope
//   if (co_await AdLoad.Answer() == Outcome::Ok) ...
class StandIn {
public:
  static constexpr double LateSeconds = 8;

  explicit StandIn(std::string name);
  ~StandIn();
  StandIn(const StandIn&) = delete;

  // Ok, Fail or Refuse, on the main thread and never before the next frame.
  Task<Outcome> Answer() const;

  static StandIn* Named(std::string_view name);  // null if there is none
  static std::vector<std::string> Names();
  static void ResetAll();

  const std::string Name;
  Outcome Planned = Outcome::Ok;  // holds for all later questions, also after the game starts over
};

std::optional<Outcome> ParseOutcome(std::string_view word);  // "ok", "fail", "refuse", "late", "silent"

}
