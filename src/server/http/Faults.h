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

void Held(HttpAnswer&);    // holds it back until `Mend`
void Failed(HttpAnswer&);  // replaces it with HTTP 500
void Cut(HttpAnswer&);     // ends the connection half-way
void Garbled(HttpAnswer&);
void Empty(HttpAnswer&);
void WrongType(HttpAnswer&);  // puts a text where the record belongs

// Makes the server a bad one on purpose, to see what its callers do. Callable from any thread.
class FaultList {
public:
  void Add(Fault, std::string path = {});  // "player/login"; without one, all are spoilt
  void Mend();

  // Applies the fault for the path, if there is one, and waits out its delay.
  void Spoil(std::string_view path, HttpAnswer&);

private:
  std::mutex mutex_;
  std::condition_variable mended_;
  std::map<std::string, Fault, std::less<>> faults_;
  int timesMended_ = 0;
};

}
