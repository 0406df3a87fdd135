#pragma once
#include <functional>
#include <map>
#include <mutex>
#include <string>
#include <string_view>

#include "server/http/HttpAnswer.h"

namespace Server {

using Fault = std::function<void(HttpAnswer&)>;

void Held(HttpAnswer&);    // holds the answer back until `Mend`
void Failed(HttpAnswer&);  // replaces the answer with HTTP 500
void Cut(HttpAnswer&);     // ends the connection in the middle of the answer
void Garbled(HttpAnswer&);
void Empty(HttpAnswer&);
void WrongType(HttpAnswer&);  // replaces the record with a text

// Spoils answers on purpose, to test how the game copes with them. All functions can be called from any thread.
class FaultList {
public:
  // Takes a path such as "player/login"; if it is empty, all answers are spoiled.
  void Add(Fault, std::string path = {});
  void Mend();

  void Spoil(std::string_view path, HttpAnswer&);

private:
  std::mutex mutex_;
  std::condition_variable mended_;
  std::map<std::string, Fault, std::less<>> faults_;
  int timesMended_ = 0;
};

}
