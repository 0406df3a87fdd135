/*
 * Defines replies that hold either a record or a refusal; what `Refuse` returns converts to a
 * `Reply` of any record type.
 */
#pragma once
#include <expected>
#include <string>

#include "pelto/api/ApiResponseModel.h"
#include "server/Server.h"

namespace Server {

struct Refusal {
  std::string Reason;
  ApiResponseStatus Status = ApiResponseStatus::Error;
};

template <class Record = void>
using Reply = std::expected<Record, Refusal>;

inline std::unexpected<Refusal> Refuse(std::string reason, ApiResponseStatus status = ApiResponseStatus::Error) {
  return std::unexpected(Refusal{std::move(reason), status});
}

}
