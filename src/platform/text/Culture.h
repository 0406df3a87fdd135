#pragma once
#include <array>
#include <compare>
#include <memory>
#include <string>
#include <string_view>

namespace Platform {

// How a language, in its country, writes letters, numbers and dates. Each culture exists once and stays.
class Culture {
public:
  static const Culture& Invariant();                  // the same on every device
  static const Culture* Find(std::string_view name);  // "pt-BR" or "pt", in any letter case
  // The language in that country, else the language alone, else invariant.
  static const Culture& Of(std::string_view language, std::string_view country);

  // Letter by letter, so a word keeps its length.
  std::string Upper(std::string_view) const;
  std::string Lower(std::string_view) const;
  char32_t Upper(char32_t) const;
  char32_t Lower(char32_t) const;

  // The order of a dictionary; equal only for equal texts.
  std::strong_ordering Compare(std::string_view, std::string_view) const;
  auto Before() const {
    return [this](std::string_view a, std::string_view b) { return Compare(a, b) < 0; };
  }

  std::string Name;        // "pt-BR"; empty when invariant
  std::string NativeName;  // what the language calls itself
  std::string DecimalMark = ".", GroupMark = ",";
  std::string ShortDate = "MM/dd/yyyy", LongDate = "dddd, dd MMMM yyyy";
  std::string ShortTime = "HH:mm", LongTime = "HH:mm:ss";
  std::array<std::string, 2> HalvesOfDay{"AM", "PM"};

  // From January and from Sunday. Some languages write a month differently beside its day.
  std::array<std::string, 12> Months, MonthsInDates, ShortMonths;
  std::array<std::string, 7> Days, ShortDays;

  ~Culture();

private:
  struct Collation;

  explicit Culture(const std::string& name);

  bool dottedI_ = false;  // i and ı are two letters, in both cases
  std::unique_ptr<Collation> collation_;
};

// The culture in which the player's texts change case; invariant while it is null. It does not affect how numbers and
// dates are written.
void SetCurrentCulture(const Culture*);
const Culture& CasingCulture();
std::string ToCultureUpper(std::string_view);
std::string ToCultureLower(std::string_view);

}
