#pragma once
#include <array>
#include <compare>
#include <memory>
#include <string>
#include <string_view>

namespace Platform {

// How a language writes letters, numbers and dates. Each culture exists once, until the program ends.
class Culture {
public:
  static const Culture& Invariant();                  // the same on every device
  static const Culture* Find(std::string_view name);  // "pt-BR" or "pt", in upper or lower case
  // If the country has no culture of its own, returns the language's, or else the invariant one.
  static const Culture& Of(std::string_view language, std::string_view country);

  // Converts letter by letter, so the word keeps its length.
  std::string Upper(std::string_view) const;
  std::string Lower(std::string_view) const;
  char32_t Upper(char32_t) const;
  char32_t Lower(char32_t) const;

  // Compares in the order of a dictionary. Only identical texts are equal.
  std::strong_ordering Compare(std::string_view, std::string_view) const;
  auto Before() const {
    return [this](std::string_view a, std::string_view b) { return Compare(a, b) < 0; };
  }

  std::string Name;        // "pt-BR"; empty for the invariant culture
  std::string NativeName;  // what the language calls itself
  std::string DecimalMark = ".", GroupMark = ",";
  std::string ShortDate = "MM/dd/yyyy", LongDate = "dddd, dd MMMM yyyy";
  std::string ShortTime = "HH:mm", LongTime = "HH:mm:ss";
  std::array<std::string, 2> HalvesOfDay{"AM", "PM"};

  // Months begin with January, days with Sunday. Some languages write a month differently when it follows a day.
  std::array<std::string, 12> Months, MonthsInDates, ShortMonths;
  std::array<std::string, 7> Days, ShortDays;

  ~Culture();

private:
  struct Collation;

  explicit Culture(const std::string& name);

  bool dottedI_ = false;  // i and ı are different letters, in both cases
  std::unique_ptr<Collation> collation_;
};

// The player's texts change between upper and lower case by this culture. Null stands for the invariant one.
void SetCurrentCulture(const Culture*);
const Culture& CasingCulture();
std::string ToCultureUpper(std::string_view);
std::string ToCultureLower(std::string_view);

}
