#pragma once
#include "wire/Record.h"

namespace Wire {

// Any other number is an Error.
enum class ApiResponseStatus {
  Ok,
  Error,
  AuthenticationError,  // the account is unknown: the game starts anew, as a new player
  Maintenance,
  InputError,
  MustUpdate,
};

template <class T = void>
struct ApiResponseModel;

// The answer to a call whose record nobody reads.
template <>
struct ApiResponseModel<void> {
  bool Ok = false;
  ApiResponseStatus Status = ApiResponseStatus::Error;
  std::string Msg;
};
RECORD(ApiResponseModel<>, Ok, Status, Msg)

// The answer to a call. That of a failure holds null for the record: without the member the game can't read what
// failed.
template <class T>
struct ApiResponseModel : ApiResponseModel<> {
  std::optional<T> Record;

  BOOST_DESCRIBE_CLASS(ApiResponseModel, (ApiResponseModel<>), (Record), (), ())
};

}
