/*
 * Spoils answers for tests. Each fault function changes an answer in one way, and `FaultList`
 * picks the fault for a path, applies it and blocks the calling thread for the answer's delay or
 * until `Mend`.
 */
#include "server/http/Faults.h"

#include "pelto/json/Json.h"

namespace Server {

void Held(HttpAnswer& answer) { answer.Delay = TimeSpan::MaxValue; }
void Failed(HttpAnswer& answer) { answer = {.Status = 500, .Body = "Failed on purpose", .Type = "text/plain"}; }
void Cut(HttpAnswer& answer) { answer.Cut = true; }
void Empty(HttpAnswer& answer) { answer.Body.clear(); }

void Garbled(HttpAnswer& answer) {
  // Flips bits in bytes 0, 7, 14 and so on; an opening "{" becomes ".".
  for (std::size_t i = 0; i < answer.Body.size(); i += 7) answer.Body[i] ^= 0x55;
}

void WrongType(HttpAnswer& answer) {
  auto body = Json::parse(answer.Body, nullptr, /*allow_exceptions=*/false);
  if (body.is_object()) body["Record"] = "a text";
  answer.Body = body.is_object() ? body.dump() : "[]";
}

void FaultList::Add(Fault fault, std::string path) {
  std::lock_guard lock(mutex_);
  faults_[std::move(path)] = std::move(fault);
}

void FaultList::Mend() {
  std::lock_guard lock(mutex_);
  faults_.clear();
  ++timesMended_;
  mended_.notify_all();
}

void FaultList::Spoil(std::string_view path, HttpAnswer& answer) {
  std::unique_lock lock(mutex_);
  auto fault = faults_.find(path);
  // A fault for the path itself goes before the one for all paths.
  if (fault == faults_.end()) fault = faults_.find("");
  if (fault == faults_.end()) return;

  fault->second(answer);
  // Comparing counts lets a waiting call go even if new faults were added right after `Mend`. The
  // wait releases the mutex, so other threads can get in.
  auto mended = [this, before = timesMended_] { return timesMended_ != before; };
  if (answer.Delay == TimeSpan::MaxValue)
    mended_.wait(lock, mended);
  else
    mended_.wait_for(lock, std::chrono::milliseconds(std::int64_t(answer.Delay.TotalMilliseconds())), mended);
}

}
