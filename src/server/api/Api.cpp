/*
 * Turns a path and a JSON text into a JSON answer. Answer wraps Handle and turns exceptions into
 * refusals, so the caller gets an envelope either way. Handle looks up the endpoint, checks the
 * request and runs the handler in a transaction whose fate depends on the reply.
 */
#include "server/api/Api.h"

#include "platform/log/Log.h"
#include "platform/time/WallClock.h"
#include "server/Subjects.h"
#include "server/api/Requests.h"
#include "server/locale/Locale.h"

namespace Server {

namespace {

struct Caller {
  std::string Lang, Country;
};
BOOST_DESCRIBE_STRUCT(Caller, (), (Lang, Country))

std::string Envelope(Reply<Json> reply) {
  ApiResponseModel outcome{.Ok = true, .Status = ApiResponseStatus::Ok};
  // The outcome must be filled in before the reply's value is moved into the record below.
  if (!reply) outcome = {.Ok = false, .Status = reply.error().Status, .Msg = reply.error().Reason};

  NodraConverter converter;
  auto answer = converter.ToNodra(outcome);
  // A refused call still has the field, with an empty value.
  answer["Record"] = reply ? std::move(*reply) : Json();
  return converter.ToJsonString(answer);
}

}

Api::Api(const std::filesystem::path& databaseFile, const Content& content, const Pages& pages)
    : database_(databaseFile), registry_(database_), content_(content), pages_(pages) {
  registry_.AddTables(Requests::Tables);
  RegisterSubjects(registry_);
}

std::string Api::Answer(std::string_view path, std::string_view request) {
  Reply<Json> reply;
  try {
    reply = Handle(path, request);
  } catch (const DiskError& error) {
    Log::Error("{} can't be kept: {}", path, error.what());
    reply = Refuse(error.what(), error.Status);
  } catch (...) {
    Log::Exception(std::current_exception(), fmt::format("while answering {}", path));
    reply = Refuse("The server made a mistake");
  }
  if (!reply) Log::Info("{} is refused: {}", path, reply.error().Reason);
  return Envelope(std::move(reply));
}

void Api::Run(const std::function<void(const Call&)>& work) {
  database_.Transact([&] {
    // The call is made inside the transaction. With no request to read, it gets English and no
    // country.
    work(NewCall("en", ""));
    return true;
  });
}

Call Api::NewCall(std::string language, std::string country) {
  return {
      .Language = std::move(language),
      .Country = std::move(country),
      .Now = WallClock::UtcNow() + ClockShift,
      .PlayerFolder = PlayerFolder,
      .Database = database_,
      .Content = content_,
      .Pages = pages_,
      .Overrides = Overrides,
  };
}

Reply<Json> Api::Handle(std::string_view path, std::string_view text) {
  const auto* handler = registry_.Find(path);
  // These checks need no player data, so a bad request is refused before a transaction begins.
  if (!handler) return Refuse(fmt::format("There is no call {}", path));

  auto request = NodraConverter::Parse(text);
  if (!request || !request->is_object()) return Refuse("The request is no JSON object", ApiResponseStatus::InputError);
  auto caller = ReadFields<Caller>(*request);
  if (!caller) return std::unexpected(caller.error());

  auto call = NewCall(SpokenLanguage(caller->Lang), caller->Country);
  Exchange exchange(call, *request);
  Reply<Json> reply;
  database_.Transact([&] {
    reply = (*handler)(exchange);
    // A refusal returns false, which undoes what the handler wrote. The reply lives outside the
    // lambda and so survives the undoing.
    return reply.has_value();
  });
  return reply;
}

}
