#pragma once
#include "pelto/service/SupportCode.h"

namespace Pelto {

// What a request brought.
template <class T>
struct HttpResponse {
  bool Ok() const { return !SupportCode.HasError(); }
  bool Fail() const { return !Ok(); }

  // The same outcome with other data.
  template <class U>
  HttpResponse<U> ChangeData(std::optional<U> data) const {
    return {std::move(data), {}, SupportCode};
  }

  std::optional<T> Data;  // none after an error
  HttpHeaders Headers;
  HttpSupportCode SupportCode;
};

}
