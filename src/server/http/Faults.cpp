#include "server/http/Faults.h"

#include "pelto/json/Json.h"

namespace Server {

void Slow(HttpAnswer& answer) { answer.Delay = TimeSpan(0, 0, 2); }
void Held(HttpAnswer& answer) { answer.Delay = TimeSpan::MaxValue; }
void Failed(HttpAnswer& answer) { answer = {.Status = 500, .Body = "Failed on purpose", .Type = "text/plain"}; }
void Cut(HttpAnswer& answer) { answer.Cut = true; }
void Empty(HttpAnswer& answer) { answer.Body.clear(); }

void Garbled(HttpAnswer& answer) {
  for (std::size_t i = 0; i < answer.Body.size(); i += 7) answer.Body[i] ^= 0x55;
}

void WrongType(HttpAnswer& answer) {
  auto body = Json::parse(answer.Body, nullptr, false);
  if (body.is_object()) body["Record"] = "a text";
  answer.Body = body.is_object() ? body.dump() : "[]";
}

void FaultList::Add(Fault fault, std::string path) {
  std::lock_guard lock(Guard);
  Faults[std::move(path)] = std::move(fault);
}

void FaultList::Mend() {
  std::lock_guard lock(Guard);
  Faults.clear();
  ++Mendings;
  Mended.notify_all();
}

void FaultList::Spoil(std::string_view path, HttpAnswer& answer) {
  std::unique_lock lock(Guard);
  auto fault = Faults.find(path);
  if (fault == Faults.end()) fault = Faults.find("");
  if (fault == Faults.end()) return;

  fault->second(answer);
  auto mended = [this, before = Mendings] { return Mendings != before; };
  if (answer.Delay == TimeSpan::MaxValue)
    Mended.wait(lock, mended);
  else
    Mended.wait_for(lock, std::chrono::milliseconds(std::int64_t(answer.Delay.TotalMilliseconds())), mended);
}

}
