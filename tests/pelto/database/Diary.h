/*
 * Gives the database tests two small document types, each with its store name and its members
 * described for Boost, and a helper that fills a new Note.
 */
#pragma once
#include "pelto/database/Database.h"

namespace Pelto::Example {

struct Note {
  static constexpr std::string_view StoreName = "Tav.Example.Domain.Note";

  Guid Id = Guid::Random();
  int Day = 0;
  std::string Text;
};
BOOST_DESCRIBE_STRUCT(Note, (), (Id, Day, Text))

struct Mood {
  static constexpr std::string_view StoreName = "Tav.Example.Domain.Mood";

  /* Starts as Guid's own default, while a Note draws a random one. */
  Guid Id;
  int Stars = 0;
};
BOOST_DESCRIBE_STRUCT(Mood, (), (Id, Stars))

inline std::shared_ptr<Note> NewNote(int day, std::string text = {}) {
  auto note = std::make_shared<Note>();
  note->Day = day;
  note->Text = std::move(text);
  return note;
}

}
