#pragma once
#include "server/api/Call.h"
#include "server/api/Fields.h"
#include "server/store/Player.h"

namespace Server {

// A request that is being answered. The types of a handler's parameters say what the handler gets:
//   const Call&                    what every handler may use
//   const Player&                  the caller; whoever has no account is refused
//   const std::optional<Player>&   the caller, or nothing if the request has no token
//   Attempt                        whether the request is a repetition
//   const Json&                    the whole request
//   const Spending&                the fields of the request, in any record that is described
class Exchange {
public:
  Exchange(const Call& call, const Json& request) : call_(call), request_(request) {}

  template <class Parameter>
  decltype(auto) Give();

  std::optional<Refusal> Problem;  // the first reason why a parameter could not be given

private:
  std::optional<Player> OptionalPlayer();
  Player RequiredPlayer();
  Attempt RecordAttempt();
  template <class Record>
  Record Fields();
  void Fail(Refusal);

  const Call& call_;
  const Json& request_;
};

template <class Parameter>
decltype(auto) Exchange::Give() {
  using Type = std::remove_cvref_t<Parameter>;
  if constexpr (std::same_as<Type, Call>)
    return call_;
  else if constexpr (std::same_as<Type, Json>)
    return request_;
  else if constexpr (std::same_as<Type, Player>)
    return RequiredPlayer();
  else if constexpr (std::same_as<Type, std::optional<Player>>)
    return OptionalPlayer();
  else if constexpr (std::same_as<Type, Attempt>)
    return RecordAttempt();
  else
    return Fields<Type>();
}

template <class Record>
Record Exchange::Fields() {
  auto read = ReadFields<Record>(request_);
  if (read) return std::move(*read);
  Fail(read.error());
  return {};
}

}
