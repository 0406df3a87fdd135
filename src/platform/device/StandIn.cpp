#include "platform/device/StandIn.h"

#include <map>

#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"

namespace Platform {

namespace {

auto& All() {
  static std::map<std::string, StandIn*, std::less<>> all;
  return all;
}

}

StandIn::StandIn(std::string name, Outcome usual) : Name(std::move(name)), Usual(usual) { All()[Name] = this; }
StandIn::~StandIn() { All().erase(Name); }

Task<Outcome> StandIn::Answer() const {
  // Copied before any wait, so changing Planned doesn't affect an answer that is under way.
  auto outcome = Planned;
  if (outcome == Outcome::Silent) co_await Forever();
  if (outcome == Outcome::Late) {
    co_await RealSeconds(LateSeconds);
    co_return Outcome::Ok;
  }
  Engine::Wake();  // an answer brings the next frame forward, as a real plug-in's answer does
  co_await NextFrame();
  co_return outcome;
}

StandIn* StandIn::Named(std::string_view name) {
  auto found = All().find(name);
  return found == All().end() ? nullptr : found->second;
}

std::vector<std::string> StandIn::Names() {
  std::vector<std::string> names;
  for (auto& [name, standIn] : All()) names.push_back(name);
  return names;
}

void StandIn::ResetAll() {
  for (auto& [name, standIn] : All()) standIn->Planned = standIn->Usual;
}

std::optional<Outcome> ParseOutcome(std::string_view word) {
  using enum Outcome;
  constexpr std::pair<std::string_view, Outcome> words[] = {
      {"ok", Ok}, {"fail", Fail}, {"refuse", Refuse}, {"late", Late}, {"silent", Silent}};
  for (auto [name, outcome] : words)
    if (name == word) return outcome;
  return std::nullopt;
}

}
