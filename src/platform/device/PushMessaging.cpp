#include "platform/device/PushMessaging.h"

#include "platform/device/StandIn.h"
#include "platform/frame/Engine.h"

namespace Platform {

namespace {

StandIn PushToken("push-token");

}

PushMessaging& PushMessaging::Current() { return Engine::Current().Only<PushMessaging>(); }

Task<std::optional<std::string>> PushMessaging::RequestToken() {
  if (co_await PushToken.Answer() != Outcome::Ok) co_return std::nullopt;
  co_return "stand-in";
}

}
