#pragma once
#include "platform/data/Guid.h"
#include "platform/time/DateTimeOffset.h"
#include "wire/Record.h"

namespace Wire {

// Fills a record and everything in it, each member with a value of its own.
class Example {
public:
  template <class T>
    requires std::is_arithmetic_v<T> || std::is_enum_v<T>
  void Fill(T& value) {
    value = T(++Last);
  }
  void Fill(std::string& text) { text = fmt::format("text {}", ++Last); }
  void Fill(Guid& id) { id = Guid::FromName(Guid::One, std::to_string(++Last)); }
  void Fill(TimeSpan& time) { time = TimeSpan::FromSeconds(++Last + 0.5); }
  void Fill(DateTime& date) { date = DateTime(2026, 5, 6, TimeSpan::FromSeconds(++Last), DateTimeKind::Utc); }
  void Fill(DateTimeOffset& date) { date = {DateTime(2026, 5, 6, TimeSpan::FromSeconds(++Last)), TimeSpan(-3, 0, 0)}; }

  template <class T>
  void Fill(std::optional<T>& value) {
    Fill(value.emplace());
  }
  template <class T>
  void Fill(std::vector<T>& list) {
    Fill(list.emplace_back());
  }
  template <Shape::Map T>
  void Fill(T& map) {
    typename T::key_type key;
    Fill(key);
    Fill(map[key]);
  }
  template <Described T>
  void Fill(T& record) {
    using namespace boost;
    mp11::mp_for_each<describe::describe_members<T, describe::mod_public | describe::mod_inherited>>(
        [&](auto member) { Fill(record.*member.pointer); });
  }

private:
  int Last = 0;
};

}
