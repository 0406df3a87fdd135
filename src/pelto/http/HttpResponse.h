#pragma once
#include "pelto/service/SupportCode.h"

namespace Pelto {

// The result of a request.
template <class T>
struct HttpResponse {
  bool Ok() const { return !SupportCode.HasError(); }
  bool Fail() const { return !Ok(); }

  // Returns the same result with other data.
  template <class U>
  HttpResponse<U> ChangeData(std::optional<U> data) const {
    return {std::move(data), {}, SupportCode};
  }

  std::optional<T> Data;  // empty after an error
  HttpHeaders Headers;
  HttpSupportCode SupportCode;
};

}
