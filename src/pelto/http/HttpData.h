#pragma once
#include <initializer_list>

#include "pelto/json/FormOf.h"
#include "platform/net/HttpRequest.h"
#include "platform/text/Format.h"

namespace Pelto {

// A value in the form that the server expects: numbers and flags become texts, except within lists and records.
struct HttpValue {
  template <class T>
  HttpValue(const T& value) {
    if constexpr (std::convertible_to<const T&, std::string_view>)
      Node = std::string(std::string_view(value));
    else if constexpr (std::is_arithmetic_v<T>)
      Node = InvariantText(value);
    else
      FormOf<T>.Write(&value, Node, NodraSettings::ModelSettings());
  }

  Json Node;
};

// The fields of a request: `{{"sink", sink}, {"cost", cost}}`. The fields keep their order.
class HttpData {
public:
  struct Field {
    std::string_view Name;
    HttpValue Value;
  };
  HttpData(std::initializer_list<Field> = {});

  HttpData& AddField(std::string_view name, HttpValue);  // throws if there is a field of that name
  HttpData& RemoveField(std::string_view name);
  std::string AsJson() const;

  HttpHeaders Headers;

private:
  Json data_;
};

}
