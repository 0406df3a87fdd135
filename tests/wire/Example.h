/*
 * Builds sample JSON for a described record type: its members are listed at compile time and each
 * gets a value at run time. MembersOf turns a type into a table of names and instantiations of
 * Write, WriteRecord runs through that table, and Write comes back to WriteRecord for the records
 * within. They share one counter that starts anew with each call of Of, so a type gives the same
 * JSON every time.
 */
#pragma once
#include "platform/data/Guid.h"
#include "platform/time/DateTimeOffset.h"
#include "wire/Record.h"

namespace Wire {

// Writes a record with everything in it as the wire has it, each value different from the others.
class Example {
public:
  template <class T>
  static Json Of() {
    return Example().Write<T>();
  }

private:
  struct Member {
    std::string_view Name;  // none for a base, whose members stand among the record's own
    Json (Example::*Write)();
  };

  // A type's own members come first and its bases after them; WriteRecord hands out the numbers in
  // that order.
  template <class T, template <class...> class Own, class... Members, template <class...> class Inherited,
            class... Bases>
  static constexpr auto List(Own<Members...>, Inherited<Bases...>) {
    return std::array{Member{Describing::WireNameOf<T>(Members::name),
                             &Example::Write<std::decay_t<decltype(std::declval<T&>().*Members::pointer)>>}...,
                      Member{"", &Example::Write<typename Bases::type>}...};
  }

  template <class T>
  static constexpr auto MembersOf = List<T>(boost::describe::describe_members<T, boost::describe::mod_any_access>(),
                                            boost::describe::describe_bases<T, boost::describe::mod_public>());

  template <class T>
  Json Write() {
    // bool has to come before the integral branch, which would take it too and write a number.
    if constexpr (std::same_as<T, bool>)
      return true;
    else if constexpr (std::floating_point<T>)
      return ++Last + 0.5;
    else if constexpr (std::integral<T> || std::is_enum_v<T>)
      return ++Last;
    else if constexpr (std::same_as<T, std::string>)
      return fmt::format("text {}", ++Last);
    else if constexpr (std::same_as<T, Json>)
      return {{"Key", ++Last}};
    else if constexpr (std::same_as<T, Guid>)
      return fmt::format("{:08x}-0000-0000-0000-000000000000", ++Last);
    else if constexpr (std::same_as<T, TimeSpan>)
      return fmt::format("{}.10:20:30.5000000", ++Last);
    else if constexpr (std::same_as<T, DateTime>)
      return fmt::format("{}-05-06T07:08:09Z", 2000 + ++Last);
    else if constexpr (std::same_as<T, DateTimeOffset>)
      return fmt::format("{}-05-06T07:08:09-03:00", 2000 + ++Last);
    else if constexpr (Shape::Optional<T>)
      return Write<typename T::value_type>();
    else if constexpr (Shape::List<T>)
      return OnlyItem(Write<typename T::value_type>());
    else if constexpr (Shape::Map<T>)
      return OnlyEntry(Write<typename T::mapped_type>());
    else
      return WriteRecord(MembersOf<T>);
  }

  static Json OnlyItem(Json item) { return Json::array({std::move(item)}); }
  // The value is written before the key gets its number: with Last at 4, an int becomes 5 and its
  // key "6".
  Json OnlyEntry(Json value) { return {{std::to_string(++Last), std::move(value)}}; }

  Json WriteRecord(std::span<const Member> members) {
    Json record;
    for (auto [name, write] : members) {
      auto value = (this->*write)();
      if (name.empty())
        record.update(value);
      else
        record[name] = value;
    }
    return record;
  }

  // Raised before each use, so the first number is 1; records within go on counting.
  int Last = 0;
};

}
