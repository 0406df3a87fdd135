/*
 * Adapts handlers with different parameters and results to one function type, so that they can be
 * stored and called alike. The exchange supplies each argument by its type, and AsJson turns the
 * result into a reply.
 */
#pragma once
#include <functional>

#include "pelto/api/UriCode.h"
#include "pelto/json/NodraConverter.h"
#include "server/api/Exchange.h"

namespace Server {

// A call and the function that answers it. It gives a record, a Reply that may refuse, or nothing.
class Endpoint {
public:
  template <class Result, class... Parameters>
  Endpoint(const Wire::UriCode&, Result (*handler)(Parameters...));

  // Only refers to the text of the call's Uri, which must outlive the endpoint.
  std::string_view Path;
  std::function<Reply<Json>(Exchange&)> Answer;

private:
  template <class Record>
  static Reply<Json> AsJson(const Record& record) {
    return NodraConverter(NodraSettings::ModelSettings()).ToNodra(record);
  }
  template <class Record>
  static Reply<Json> AsJson(const Reply<Record>& reply) {
    if (!reply) return std::unexpected(reply.error());
    if constexpr (std::is_void_v<Record>)
      return Json();
    else
      return AsJson(*reply);
  }
};

template <class Result, class... Parameters>
Endpoint::Endpoint(const Wire::UriCode& call, Result (*handler)(Parameters...)) : Path(call.Uri) {
  Answer = [handler](Exchange& exchange) -> Reply<Json> {
    // Braces make the arguments evaluate from left to right, so the first one that fails decides
    // the refusal. The rest are still fetched, but the handler doesn't run.
    std::tuple<decltype(exchange.Give<Parameters>())...> needs{exchange.Give<Parameters>()...};
    if (!exchange.Problem) return std::unexpected(exchange.Problem.error());

    // Starts as a success with empty JSON, which is the answer of a handler that returns nothing.
    Reply<Json> answer;
    if constexpr (std::is_void_v<Result>)
      std::apply(handler, needs);
    else
      answer = AsJson(std::apply(handler, needs));

    // Only a success is kept. Keeping can itself set a problem, so it is checked again; the
    // refusal then undoes the transaction.
    if (answer) exchange.Keep();
    if (!exchange.Problem) return std::unexpected(exchange.Problem.error());
    return answer;
  };
}

}
