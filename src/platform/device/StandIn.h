#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/task/Task.h"

namespace Platform {

enum class Outcome {
  Ok,
  Fail,    // the call fails with an error
  Refuse,  // the call works, and the answer is no
  Late,    // the answer is Ok, but takes StandIn::LateSeconds
  Silent,  // there is never an answer
};

// One question that a phone's plug-in would answer. Each has a name by which tests and scripts choose its outcome:
//   StandIn AdLoad("ad-load");                 // at namespace scope
//   if (co_await AdLoad.Answer() == Outcome::Ok) ...
class StandIn {
public:
  static constexpr double LateSeconds = 8;

  explicit StandIn(std::string name, Outcome usual = Outcome::Ok);
  ~StandIn();
  StandIn(const StandIn&) = delete;

  // Returns Ok, Fail or Refuse. The answer arrives on the main thread, in the next frame at the earliest.
  Task<Outcome> Answer() const;

  static StandIn* Named(std::string_view name);  // null if there is no stand-in of this name
  static std::vector<std::string> Names();
  static void ResetAll();

  const std::string Name;
  const Outcome Usual;
  Outcome Planned = Usual;  // the outcome of all later calls, also after the game starts over
};

std::optional<Outcome> ParseOutcome(std::string_view word);  // "ok", "fail", "refuse", "late", "silent"

}
