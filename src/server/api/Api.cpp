#include "server/api/Api.h"

#include "platform/log/Log.h"
#include "platform/time/WallClock.h"
#include "server/api/Exchange.h"
#include "server/handlers/Endpoints.h"

namespace Server {

namespace {

// The fields that each request carries.
struct Caller {
  std::string Lang, Country;
};
BOOST_DESCRIBE_STRUCT(Caller, (), (Lang, Country))

std::string Envelope(Reply<Json> reply) {
  ApiResponseModel outcome{.Ok = reply.has_value(), .Status = ApiResponseStatus::Ok};
  if (!reply) outcome.Status = reply.error().Status, outcome.Msg = reply.error().Reason;

  NodraConverter converter;
  auto answer = converter.ToNodra(outcome);
  answer["Record"] = reply ? std::move(*reply) : Json();
  return converter.ToJsonString(answer);
}

}

Api::Api(const Files& data, const Pages& texts, TimeSpan ahead)
    : Everyone(Files(data.FullPath("players"), Access::OwnerOnly)),
      Events(Files(data.FullPath("analytics"), Access::OwnerOnly)),
      Texts(texts),
      Ahead(ahead) {}

std::string Api::Answer(std::string_view path, std::string_view request) {
  Reply<Json> reply;
  try {
    reply = Handle(path, request);
  } catch (...) {
    Log::Exception(std::current_exception(), fmt::format("while answering {}", path));
    reply = Refuse("The server made a mistake");
  }
  if (!reply) Log::Info("{} is refused: {}", path, reply.error().Reason);
  return Envelope(std::move(reply));
}

Reply<Json> Api::Handle(std::string_view path, std::string_view text) {
  const auto* endpoint = FindEndpoint(path);
  if (!endpoint) return Refuse(fmt::format("There is no call {}", path));

  auto request = NodraConverter::Parse(text);
  if (!request || !request->is_object()) return Refuse("The request is no JSON object", ApiResponseStatus::InputError);
  auto caller = ReadFields<Caller>(*request);
  if (!caller) return std::unexpected(caller.error());

  auto now = WallClock::UtcNow() + Ahead;
  std::lock_guard lock(Turn);
  if (caller->Lang.empty()) caller->Lang = "en";
  Call call{caller->Lang, caller->Country, now, Everyone, Events, Texts};
  Exchange exchange(call, *request);
  return endpoint->Answer(exchange);
}

}
