/*
 * Maps the path of each endpoint to a function that takes an `Exchange` and returns JSON or a
 * refusal. `Add` deduces the parameter types of a handler and hides them behind this common
 * signature. When a request comes, `Invoke` asks the exchange for one argument per type, calls the
 * handler if none failed, and turns the result into JSON through `AsReply`.
 */
#pragma once
#include <functional>
#include <map>

#include "pelto/api/UriCode.h"
#include "pelto/json/NodraConverter.h"
#include "server/api/Exchange.h"

namespace Server {

template <class Record>
Json ToWire(const Record& record) {
  if constexpr (std::same_as<Record, Json>)
    return record;
  else
    return NodraConverter(NodraSettings::ModelSettings()).ToNodra(record);
}

// Each subject adds its own tables and endpoints in its `Register…` function.
class Registry {
public:
  using Handler = std::function<Reply<Json>(Exchange&)>;

  explicit Registry(Database& database) : database_(database) {}

  // `Database` describes these two functions.
  void AddTables(std::string_view statements);
  void ChangeTables(int version, std::string_view statements);

  // A handler returns a record, nothing, or a `Reply` that may refuse. `Exchange` lists the parameters it may take.
  template <class Result, class... Parameters>
  void Add(const Wire::UriCode&, Result (*handler)(Parameters...));
  // The subject must outlive the registry.
  template <class Subject, class Result, class... Parameters>
  void Add(const Wire::UriCode&, Result (*handler)(const Subject&, Parameters...), const Subject& subject);

  const Handler* Find(std::string_view path) const;

private:
  template <class... Parameters>
  static Reply<Json> Invoke(const auto& handler, Exchange&);
  template <class Record>
  static Reply<Json> AsReply(const Record& record) {
    return ToWire(record);
  }
  template <class Record>
  static Reply<Json> AsReply(const Reply<Record>&);

  Database& database_;
  // The keys are views, so the text of each `Uri` must outlive the registry.
  std::map<std::string_view, Handler> handlers_;
};

template <class Result, class... Parameters>
void Registry::Add(const Wire::UriCode& call, Result (*handler)(Parameters...)) {
  // A second handler for the same path replaces the first.
  handlers_[call.Uri] = [handler](Exchange& exchange) { return Invoke<Parameters...>(handler, exchange); };
}

template <class Subject, class Result, class... Parameters>
void Registry::Add(const Wire::UriCode& call, Result (*handler)(const Subject&, Parameters...),
                   const Subject& subject) {
  // With the subject bound, only the parameters that an exchange can give remain, so `Invoke`
  // treats both kinds of handler alike.
  auto bound = [handler, &subject](Parameters... arguments) { return handler(subject, arguments...); };
  handlers_[call.Uri] = [bound](Exchange& exchange) { return Invoke<Parameters...>(bound, exchange); };
}

template <class... Parameters>
Reply<Json> Registry::Invoke(const auto& handler, Exchange& exchange) {
  // The braces guarantee evaluation from left to right, so parameters are given in the order in
  // which the handler declares them. The tuple's types keep the call and the request as
  // references, while players and records are held by value.
  std::tuple<decltype(exchange.Give<Parameters>())...> arguments{exchange.Give<Parameters>()...};
  // After a failure an argument may be just an empty record, so the handler must not run.
  if (exchange.Problem) return std::unexpected(*exchange.Problem);

  if constexpr (std::is_void_v<decltype(std::apply(handler, arguments))>) {
    std::apply(handler, arguments);
    return Json();
  } else {
    return AsReply(std::apply(handler, arguments));
  }
}

// For a `Reply`, the compiler prefers this more specialised overload, so a refusal is passed on
// and not written as a record.
template <class Record>
Reply<Json> Registry::AsReply(const Reply<Record>& reply) {
  if (!reply) return std::unexpected(reply.error());
  if constexpr (std::is_void_v<Record>)
    return Json();
  else
    return ToWire(*reply);
}

}
