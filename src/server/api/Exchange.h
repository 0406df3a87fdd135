#pragma once
#include "server/api/Call.h"
#include "server/api/Fields.h"
#include "server/store/Player.h"

namespace Server {

// One request while it is answered. A handler gets what it needs by the types of its parameters:
//
//   Call&, const Call&   what every handler may use
//   const Player&        who asks; whoever has no account is refused
//   Player&              the same, to be changed; the changes count when the answer is Ok
//   const Player*        who asks, or nobody
//   const Spending&      the fields of the request, in a record that is described
class Exchange {
public:
  Exchange(Call& call, const Json& request) : TheCall(call), Request(request) {}

  template <class Parameter>
  decltype(auto) Give();

  // Why the handler can't have what it needs, or why what it changed couldn't be kept.
  Reply<> Problem;
  void Keep();

private:
  const Player* Known();  // nobody, and no problem, without a token
  Player& Asking(bool toChange);
  template <class Record>
  Record Fields();

  Call& TheCall;
  const Json& Request;
  Player Copy;
  bool ToKeep = false;
};

template <class Parameter>
decltype(auto) Exchange::Give() {
  using Type = std::remove_cvref_t<Parameter>;
  if constexpr (std::same_as<Type, Call>)
    return (TheCall);
  else if constexpr (std::same_as<Type, const Player*>)
    return Known();
  else if constexpr (std::same_as<Type, Player>)
    return Asking(!std::is_const_v<std::remove_reference_t<Parameter>>);
  else
    return Fields<Type>();
}

template <class Record>
Record Exchange::Fields() {
  auto read = ReadFields<Record>(Request);
  if (read) return std::move(*read);
  if (Problem) Problem = std::unexpected(read.error());
  return {};
}

}
