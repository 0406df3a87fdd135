#pragma once
#include <cstddef>
#include <string_view>

#include "pelto/json/Json.h"

namespace Pelto {

class NodraSettings;

std::string_view KindOf(const Json&);  // "Object", "Integer", "Null" …

// Code that finds an error writes `return reading.Fail("…")`. Each caller adds its part of the path with `In`.
class JsonReading {
public:
  explicit JsonReading(const NodraSettings& settings) : Settings(settings) {}

  bool Fail(std::string problem);
  bool Misfit(const Json& found, std::string_view wanted);
  bool In(std::string_view member);
  bool In(std::size_t index);

  const NodraSettings& Settings;
  JsonError Error;
};

// Reads and writes the values of one type as JSON. The code for classes is compiled only once, not for every class.
class JsonForm {
public:
  virtual void Write(const void* value, Json&, const NodraSettings&) const = 0;
  virtual bool Read(void* value, const Json&, JsonReading&) const = 0;
  virtual bool TakesNull() const { return false; }

protected:
  constexpr JsonForm() = default;
  ~JsonForm() = default;

  struct JsonMember {  // a std::pair would need the definition of Json here
    std::string_view Name;
    const Json& Value;
  };

  // The templated forms use these functions, so that their headers don't need the definition of Json.
  static void WriteNull(Json&);
  static void WriteList(Json&);
  static void WriteObject(Json&);
  static Json& Append(Json& list);
  static Json& Append(Json& object, const JsonForm& keyForm, const void* key);
  static bool IsNull(const Json&);
  static bool ExpectList(const Json&, JsonReading&);
  static bool ExpectObject(const Json&, JsonReading&);
  static std::size_t Count(const Json&);
  static const Json& At(const Json& list, std::size_t);
  static JsonMember MemberAt(const Json& object, std::size_t);
  static bool ReadKey(const JsonForm&, void* key, std::string_view text, JsonReading&);
};

template <class T>
struct NoForm {
  static_assert(false, "JSON can't hold this type: describe it with BOOST_DESCRIBE_STRUCT");
};

// The form of a type. FormOf.h lists the types that have one.
template <class T>
inline constexpr NoForm<T> FormOf;

}
