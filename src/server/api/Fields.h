#pragma once
#include "pelto/json/FormOf.h"
#include "server/api/Reply.h"

namespace Server {

// The fields of a request, read into a record whose members have the same names with a capital letter. Numbers and
// flags come as texts or as what they are. What may be absent is a text or optional.
Reply<> ReadFields(const Json& request, void* record, const ClassDescription&);

template <Described Record>
Reply<Record> ReadFields(const Json& request) {
  Record record;
  auto read = ReadFields(request, &record, DescriptionOf<Record>);
  if (!read) return std::unexpected(read.error());
  return record;
}

}
