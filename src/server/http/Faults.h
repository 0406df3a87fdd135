#pragma once
#include <functional>
#include <map>
#include <mutex>
#include <string>
#include <string_view>

#include "server/http/HttpAnswer.h"

namespace Server {

// What can go wrong with an answer. Any function that spoils one will do.
using Fault = std::function<void(HttpAnswer&)>;

void Slow(HttpAnswer&);    // by two seconds
void Held(HttpAnswer&);    // back until the faults are mended
void Failed(HttpAnswer&);  // with HTTP 500
void Cut(HttpAnswer&);     // off half-way
void Garbled(HttpAnswer&);
void Empty(HttpAnswer&);
void WrongType(HttpAnswer&);  // a text where the record belongs

// Makes the server a bad one on purpose, to see what its callers do. Callable from any thread.
class FaultList {
public:
  void Add(Fault, std::string path = {});  // "player/login"; without one, all are spoilt
  void Mend();

  // Returns when the answer is due.
  void Spoil(std::string_view path, HttpAnswer&);

private:
  std::mutex Guard;
  std::condition_variable Mended;
  std::map<std::string, Fault, std::less<>> Faults;
  int Mendings = 0;
};

}
