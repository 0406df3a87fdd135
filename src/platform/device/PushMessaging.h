#pragma once
#include <map>
#include <optional>
#include <string>

#include "platform/object/Signal.h"
#include "platform/task/Task.h"

namespace Platform {

struct PushMessage {
  std::string Id;
  std::map<std::string, std::string> Data;
  bool Opened = false;  // the player has tapped it
};

// Stands in for a push service. Only tests send its messages.
//
//   stand-in      fail, refuse
//   push-token    no token
class PushMessaging : public Object {
public:
  static PushMessaging& Current();

  Task<std::optional<std::string>> RequestToken();

  Signal<const std::string&> OnTokenReceived;
  Signal<const PushMessage&> OnMessageReceived;
};

}
