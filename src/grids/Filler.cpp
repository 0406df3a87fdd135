#include "grids/Filler.h"

#include <bit>

namespace Grids {

namespace {

constexpr int StepsPerEntry = 4;  // how many words an attempt may try for each entry of its pattern
constexpr int TriesPerEntry = 3;  // how many words are tried before the search goes back to the entry before
constexpr int Chance = 40;        // the highest random cost of a word; its rarity costs up to 100
constexpr int FewWords = 48;      // up to this number, reading the words is faster than using the index
constexpr int EntriesPerGlueWord = 14;
constexpr int GlueCost = 100;
constexpr int Unplaced = -1;

void ForEachBit(Bits bits, const auto& visit) {
  for (; bits != 0; bits &= bits - 1) visit(std::countr_zero(bits));
}

bool Intersect(std::span<const Bits> a, std::span<const Bits> b) {
  for (std::size_t i = 0; i < a.size(); ++i)
    if (a[i] & b[i]) return true;
  return false;
}

// True for CAT and CATS and for PLAN and PLANNED, but not for CAR and CARPET.
bool AreRelated(std::u32string_view a, std::u32string_view b) {
  if (a.size() > b.size()) std::swap(a, b);
  return b.starts_with(a) && (a.size() >= 4 || b.size() <= a.size() + 1);
}

// The words that may be used, and the costs that decide in which order they are tried.
struct Vocabulary {
  Vocabulary(const WordIndex& index, std::span<const int> penalties, Random& random) : Index(index) {
    for (int length = ClueBank::Shortest; length <= ClueBank::Longest; ++length) {
      const auto& group = index.OfLength(length);
      Allowed[length].resize(group.SetSize);
      for (int bit = 0; bit < group.Count; ++bit) {
        int penalty = penalties.empty() ? 0 : penalties[group.FirstId + bit];
        if (index.Bank.Words[group.FirstId + bit].IsGlue) penalty += GlueCost;
        if (penalty < Barred) Allowed[length][bit / 64] |= Bits(1) << bit % 64;
        Costs.push_back(index.Rarity[group.FirstId + bit] + penalty + random.Below(Chance));
      }
    }
  }

  const WordIndex& Index;
  std::array<std::vector<Bits>, ClueBank::Longest + 1> Allowed;
  std::vector<int> Costs;
};

// Each entry has a set of possible words, each cell one of letters. When a set shrinks, the crossing ones follow.
class Search {
public:
  Search(const Grid& pattern, const Vocabulary& vocabulary, Random& random)
      : pattern_(pattern),
        entries_(pattern.Entries()),
        vocabulary_(vocabulary),
        index_(vocabulary.Index),
        random_(random),
        crossings_(pattern.Cells.size()),
        placed_(entries_.size(), Unplaced),
        stepsLeft_(StepsPerEntry * int(entries_.size())) {}

  std::optional<Grid> Run() {
    State state{.Letters = std::vector(pattern_.Cells.size(), ~Bits(0) >> (64 - index_.Alphabet.size()))};
    for (int entry = 0; entry < std::ssize(entries_); ++entry) Add(entry, state);
    if (!Propagate(state, ~Bits(0) >> (64 - entries_.size())) || !PlaceRest(state)) return {};

    auto grid = pattern_;
    for (int entry = 0; entry < std::ssize(entries_); ++entry)
      for (int position = 0; position < entries_[entry].Length; ++position)
        grid.Cells[entries_[entry].Cell(position)] = index_.Bank.Words[placed_[entry]].Word[position];
    return grid;
  }

private:
  struct State {
    std::vector<Bits> Words;    // the sets of all entries, one after the other
    std::vector<int> Counts;    // how many words are in each entry's set
    std::vector<Bits> Letters;  // the set of letters of each cell
  };

  struct Place {
    int Entry = 0, Position = 0;
  };

  void Add(int entry, State& state) {
    const auto& cells = entries_[entry];
    const auto& allowed = vocabulary_.Allowed[cells.Length];
    offsets_.push_back(int(state.Words.size()));
    state.Words.insert(state.Words.end(), allowed.begin(), allowed.end());
    state.Counts.push_back(0);
    for (int position = 0; position < cells.Length; ++position)
      crossings_[cells.Cell(position)][cells.IsAcross()] = {entry, position};
  }

  const WordIndex::Group& GroupOf(int entry) const { return index_.OfLength(entries_[entry].Length); }
  std::span<Bits> WordsOf(State& state, int entry) const {
    return std::span(state.Words).subspan(offsets_[entry], GroupOf(entry).SetSize);
  }

  void ForEachWord(State& state, int entry, const auto& visit) const {
    int firstId = GroupOf(entry).FirstId;
    for (Bits bits : WordsOf(state, entry)) {
      ForEachBit(bits, [&](int bit) { visit(firstId + bit); });
      firstId += 64;
    }
  }

  bool PlaceRest(State& state) {
    auto entry = TightestEntry(state);
    if (!entry) return true;

    for (int tries = 0; tries < TriesPerEntry && stepsLeft_ > 0; ++tries) {
      auto word = CheapestWord(state, *entry);
      if (!word) return false;
      if (Try(state, *entry, *word)) return true;
      int bit = *word - GroupOf(*entry).FirstId;
      WordsOf(state, *entry)[bit / 64] &= ~(Bits(1) << bit % 64);
    }
    return false;
  }

  bool Try(State state, int entry, int word) {
    if (state.Counts[entry] > 1) --stepsLeft_;
    if (IsRelatedToPlaced(word) || IsTooMuchGlue(word)) return false;

    int bit = word - GroupOf(entry).FirstId;
    std::ranges::fill(WordsOf(state, entry), 0);
    WordsOf(state, entry)[bit / 64] = Bits(1) << bit % 64;

    placed_[entry] = word;
    if (Propagate(state, Bits(1) << entry) && PlaceRest(state)) return true;
    placed_[entry] = Unplaced;
    return false;
  }

  // Long entries count as if they had fewer words, because they are hard to fill later.
  std::optional<int> TightestEntry(const State& state) const {
    std::optional<int> tightest;
    int least = std::numeric_limits<int>::max();
    for (int entry = 0; entry < std::ssize(entries_); ++entry) {
      int slack = (state.Counts[entry] - 1) << (ClueBank::Longest - entries_[entry].Length);
      if (placed_[entry] != Unplaced || slack >= least) continue;
      tightest = entry;
      least = slack;
    }
    return tightest;
  }

  // The cost has a random part. Without it each attempt would begin with the same word.
  std::optional<int> CheapestWord(State& state, int entry) {
    std::optional<int> cheapest;
    int least = std::numeric_limits<int>::max();
    ForEachWord(state, entry, [&](int word) {
      if (vocabulary_.Costs[word] >= least) return;
      int cost = vocabulary_.Costs[word] + random_.Below(Chance);
      if (cost >= least) return;
      cheapest = word;
      least = cost;
    });
    return cheapest;
  }

  bool IsRelatedToPlaced(int word) const {
    const auto& words = index_.Bank.Words;
    return std::ranges::any_of(placed_, [&](int other) {
      if (other == Unplaced) return false;
      return index_.Stems[word] == index_.Stems[other] || AreRelated(words[word].Word, words[other].Word);
    });
  }

  bool IsTooMuchGlue(int word) const {
    auto isGlue = [&](int id) { return id != Unplaced && index_.Bank.Words[id].IsGlue; };
    return isGlue(word) && std::ranges::count_if(placed_, isGlue) >= std::ssize(entries_) / EntriesPerGlueWord;
  }

  // `changed` has one bit for each entry. Returns false if no word is left for an entry.
  bool Propagate(State& state, Bits changed) const {
    while (changed != 0) {
      int entry = std::countr_zero(changed);
      changed &= changed - 1;

      state.Counts[entry] = 0;
      for (Bits bits : WordsOf(state, entry)) state.Counts[entry] += std::popcount(bits);
      if (state.Counts[entry] == 0) return false;

      auto letters = PossibleLetters(state, entry);
      for (int position = 0; position < entries_[entry].Length; ++position) {
        int cell = entries_[entry].Cell(position);
        if (letters[position] == state.Letters[cell]) continue;
        auto crossing = crossings_[cell][!entries_[entry].IsAcross()];
        Narrow(state, crossing, letters[position]);
        changed |= Bits(1) << crossing.Entry;
      }
    }
    return true;
  }

  std::array<Bits, ClueBank::Longest> PossibleLetters(State& state, int entry) const {
    const auto& cells = entries_[entry];
    std::array<Bits, ClueBank::Longest> letters{};
    if (state.Counts[entry] <= FewWords) {
      ForEachWord(state, entry, [&](int word) {
        for (int position = 0; position < cells.Length; ++position)
          letters[position] |= Bits(1) << index_.LetterOf(word, position);
      });
      return letters;
    }

    auto words = WordsOf(state, entry);
    for (int position = 0; position < cells.Length; ++position)
      ForEachBit(state.Letters[cells.Cell(position)], [&](int letter) {
        if (Intersect(words, index_.With(cells.Length, position, letter))) letters[position] |= Bits(1) << letter;
      });
    return letters;
  }

  // Removes the words from an entry's set that don't have one of the `kept` letters at the place.
  void Narrow(State& state, Place place, Bits kept) const {
    const auto& cells = entries_[place.Entry];
    auto words = WordsOf(state, place.Entry);
    Bits lost = std::exchange(state.Letters[cells.Cell(place.Position)], kept) & ~kept;

    if (std::has_single_bit(kept)) {
      auto with = index_.With(cells.Length, place.Position, std::countr_zero(kept));
      for (std::size_t i = 0; i < words.size(); ++i) words[i] &= with[i];
      return;
    }
    for (std::size_t i = 0; i < words.size(); ++i) {
      if (words[i] == 0) continue;
      ForEachBit(lost, [&](int letter) { words[i] &= ~index_.With(cells.Length, place.Position, letter)[i]; });
    }
  }

  const Grid& pattern_;
  const std::vector<Entry> entries_;  // at most 64, one for each bit of `Bits`
  const Vocabulary& vocabulary_;
  const WordIndex& index_;
  Random& random_;
  std::vector<int> offsets_;                     // where the set of each entry begins in `State::Words`
  std::vector<std::array<Place, 2>> crossings_;  // the two entries of each cell: down, then across
  std::vector<int> placed_;                      // the chosen word of each entry
  int stepsLeft_;
};

}

std::optional<Grid> Fill(std::span<const Grid> patterns, const WordIndex& index, std::span<const int> penalties,
                         int attempts, Random& random) {
  Vocabulary vocabulary(index, penalties, random);
  for (int attempt = 0; attempt < attempts; ++attempt)
    if (auto grid = Search(random.Pick(patterns), vocabulary, random).Run()) return grid;
  return {};
}

}
