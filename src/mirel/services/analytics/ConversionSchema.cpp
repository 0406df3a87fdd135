/*
 * Reads the table of revenue ranges from text and finds the range that an amount falls in. Columns
 * are found by their names in the header, so their order is free and further columns are ignored.
 * Reading stops at the first bad cell, and the caller gets either the full list or an error text.
 */
#include "mirel/services/analytics/ConversionSchema.h"

#include <ranges>

#include "platform/text/Numbers.h"
#include "platform/text/Text.h"

namespace Mirel::Analytics {

namespace {

using Cells = std::vector<std::string>;

// Empty pieces are kept: "1;;5" gives three cells, so that the later cells stay under their
// columns.
Cells Split(std::string_view text, std::string_view separator) {
  Cells pieces;
  for (auto piece : std::views::split(text, separator)) pieces.emplace_back(piece.begin(), piece.end());
  return pieces;
}

// Reads a cell into `field`; a missing or blank cell leaves it as it is. Returns false if the cell is no number.
template <class Number>
bool ReadCell(const Cells& row, std::size_t column, auto& field) {
  if (column >= row.size() || IsBlank(row[column])) return true;
  constexpr auto Blanks = " \t\r\n";
  auto text = row[column];
  text.erase(text.find_last_not_of(Blanks) + 1);
  text.erase(0, text.find_first_not_of(Blanks));
  if (text.starts_with('+')) text.erase(0, 1);
  // Commas count as thousands separators in amounts: "1,250.5" is read as 1250.5. Whole numbers
  // keep theirs.
  if (std::floating_point<Number>) std::erase(text, ',');

  auto number = ReadNumber<Number>(text);
  if (number) field = *number;
  return number.has_value();
}

}

std::expected<std::vector<ConversionData>, std::string> ReadConversionTable(std::string_view text) {
  auto lines = Split(text, "\r\n");
  // Done before the header is taken, so blank lines may stand above it.
  std::erase_if(lines, IsBlank);
  if (lines.empty()) return std::unexpected("Planilha está vazia");

  auto header = Split(lines.front(), ";");
  // A name that isn't found gives header.size(), which lets the check below test all four columns
  // at once.
  auto column = [&](std::string_view name) { return std::size_t(std::ranges::find(header, name) - header.begin()); };
  auto value = column("conversion_value"), level = column("optimization_event");
  auto least = column("min_event_revenue"), most = column("max_event_revenue");
  if (std::max({value, level, least, most}) == header.size())
    return std::unexpected("Propriedade do objeto não encontrada no cabeçalho da planilha");

  std::vector<ConversionData> ranges;
  for (const auto& line : lines | std::views::drop(1)) {
    auto row = Split(line, ";");
    // Added before its cells are read, so ranges.size() is the row's number in the error text: 1
    // for the first row under the header.
    auto& range = ranges.emplace_back();
    bool read = ReadCell<int>(row, value, range.ConversionValue) &&
                ReadCell<float>(row, least, range.MinEventRevenue) &&
                ReadCell<float>(row, most, range.MaxEventrevenue) && ReadCell<int>(row, level, range.OptimizationEvent);
    if (!read) return std::unexpected(fmt::format("Row {} has a cell that is no number.", ranges.size()));
  }
  return ranges;
}

const ConversionData* ConversionDomain::RangeOf(double revenue) const {
  // The lower end belongs to the range and the upper end doesn't: with 0 to 0.5 and 0.5 to 1, a
  // revenue of 0.5 is in the second. A blank maximum stays 0, so that range matches no revenue
  // from 0 up.
  for (const auto& range : ConversionDataList)
    if (range.MinEventRevenue <= revenue && revenue < range.MaxEventrevenue) return &range;
  return nullptr;
}

}
