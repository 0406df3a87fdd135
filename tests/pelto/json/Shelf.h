#pragma once
#include <map>

#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/geometry/Geometry.h"
#include "platform/time/DateTimeOffset.h"

// The three ways to write a class that is stored or sent.
namespace Pelto::Example {

enum class Genre { Unknown = 0, Novel = 1, Poetry = 7 };
BOOST_DESCRIBE_ENUM(Genre, Unknown, Novel, Poetry)

// A plain record: members, then one line that names those which JSON holds.
struct Book {
  std::string Title;
  Genre Kind = Genre::Novel;
  std::optional<int> Pages;
  bool Open = false;  // not named, so not stored
};
BOOST_DESCRIBE_STRUCT(Book, (), (Title, Kind, Pages))

// Things that are held through an abstract class come back as what they were, once they are registered.
struct Ornament {
  virtual ~Ornament() = default;
  virtual int Weight() const = 0;

  std::string Colour;
};
BOOST_DESCRIBE_STRUCT(Ornament, (), (Colour))

struct Vase : Ornament {
  int Weight() const override { return 2 * Flowers; }

  int Flowers = 0;
};
BOOST_DESCRIBE_STRUCT(Vase, (Ornament), (Flowers))

struct Clock : Ornament {
  int Weight() const override { return 5; }

  TimeSpan Ahead;
};
BOOST_DESCRIBE_STRUCT(Clock, (Ornament), (Ahead))

// A document with state of its own. It names its store, and the members that the store calls otherwise.
class Shelf {
public:
  static constexpr std::string_view StoreName = "Tav.Example.Domain.Shelf";
  static constexpr WireName WireNames[] = {{"DustedAt", "LastDusted"}};

  void Dust(DateTime now) { DustedAt = now; }
  DateTime LastDusted() const { return DustedAt; }

  Guid Id = Guid::One;
  std::vector<Book> Books;
  std::vector<std::unique_ptr<Ornament>> Ornaments;
  std::map<Genre, int> Counts;

private:
  DateTime DustedAt;

  BOOST_DESCRIBE_CLASS(Shelf, (), (Id, Books, Ornaments, Counts), (), (DustedAt))
};

}
