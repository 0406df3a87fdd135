/*
 * Pins down the JSON text that NodraConverter writes and the messages with which it turns a text
 * away. Whole strings are compared, so member order, number forms and type names all count. The
 * settings matter: DomainSettings adds the type name _t, while ModelSettings leaves it out and
 * reports a missing member that plain settings would let pass. Failures come back as values that
 * carry the path to the offending place.
 */
#include "pelto/json/NodraConverter.h"
#include "tests/pelto/json/Shelf.h"

namespace Pelto::Example {

template <class T>
std::string Failure(const std::expected<T, JsonError>& read) {
  return read ? "it fits" : read.error().ToString();
}

TEST(Nodra, WritesAndReadsDocuments) {
  NodraConverter json(NodraSettings::DomainSettings());
  // A Vase held as an Ornament can be rebuilt only if its type is registered under the name in _t.
  json.RegisterType<Vase>();
  json.RegisterType<Clock>();

  Shelf shelf;
  shelf.Books = {{.Title = "Odes \"I\"", .Kind = Genre::Poetry, .Open = true}, {.Title = "Emma", .Pages = 474}};
  auto vase = std::make_unique<Vase>();
  vase->Colour = "blue";
  vase->Flowers = 3;
  shelf.Ornaments.push_back(std::move(vase));
  shelf.Ornaments.push_back(nullptr);
  shelf.Counts = {{Genre::Unknown, 4}, {Genre::Poetry, 1}};
  shelf.Dust(DateTime(2026, 5, 6, {7, 8, 9}, DateTimeKind::Utc));

  auto text = json.ToJsonString(shelf);
  // Genres are written as numbers, 7 both as value and as key; a Vase puts its own Flowers before
  // the inherited Colour.
  EXPECT_EQ(text, R"({"Id":"00000000-0000-0000-0000-000000000001",)"
                  R"("Books":[{"Title":"Odes \"I\"","Kind":7,"Pages":null,"_t":"Book"},)"
                  R"({"Title":"Emma","Kind":1,"Pages":474,"_t":"Book"}],)"
                  R"("Ornaments":[{"Flowers":3,"Colour":"blue","_t":"Vase"},null],)"
                  R"("Counts":{"0":4,"7":1},"LastDusted":"2026-05-06T07:08:09Z","_t":"Shelf"})");

  auto read = json.ToObject<Shelf>(text);
  ASSERT_TRUE(read) << Failure(read);
  // 2 × 3 flowers: the ornament came back as a Vase.
  EXPECT_EQ(read->Ornaments[0]->Weight(), 6);
  EXPECT_EQ(read->LastDusted(), shelf.LastDusted());
  EXPECT_FALSE(read->Books[0].Open);
  EXPECT_EQ(json.ToJsonString(*read), text);
}

struct Sample {
  bool Flag = false;
  std::int64_t Long = 0;
  float Float = 0;
  double Double = 0;
  DateTimeOffset Instant;
  TimeSpan Span;
  Vec2 Place;
  std::shared_ptr<Book> Held;
  std::set<int> Seen;
  Json Data;
};
BOOST_DESCRIBE_STRUCT(Sample, (), (Flag, Long, Float, Double, Instant, Span, Place, Held, Seen, Data))

TEST(Nodra, ValuesHaveTheirForms) {
  // These forms have to survive reading and writing. The Long lies just beyond -2^53, where a
  // double would lose its last digit; Kind 99 has no name and is kept; Data keeps b before a and
  // its date as plain text.
  auto text =
      R"({"Flag":true,"Long":-9007199254740993,"Float":0.1,"Double":1.0,"Instant":"2026-01-02T03:04:05.67-03:00",)"
      R"("Span":"-1.02:03:04.5000000","Place":{"x":0.5,"y":2.0},"Held":{"Title":"","Kind":99,"Pages":1},)"
      R"("Seen":[3,7],"Data":{"b":"2026-01-01T00:00:00.000Z","a":[1]}})";
  NodraConverter json(NodraSettings::ModelSettings());
  auto read = json.ToObject<Sample>(text);
  ASSERT_TRUE(read) << Failure(read);
  EXPECT_EQ(json.ToJsonString(*read), text);
}

TEST(Nodra, SaysWhatDoesNotFit) {
  // A kind may come as a number, a name or a number in quotes. Unknown members are skipped, null
  // is accepted for Title but not for Kind, and 5000000000 exceeds an int.
  struct {
    const char* json;
    const char* failure;
  } cases[] = {
      {R"({"Title":"A","Kind":1,"Pages":null})", "it fits"},
      {R"({"Title":null,"Kind":"Poetry","Pages":1,"Unknown":{}})", "it fits"},
      {R"({"Title":"A","Kind":"7","Pages":1})", "it fits"},
      {R"({"Title":"A","Pages":1})", "Kind: missing"},
      {R"({"Title":"A","Kind":null,"Pages":1})", "Kind: Null where Integer belongs"},
      {R"({"Title":"A","Kind":"Prose","Pages":1})", "Kind: unknown name 'Prose'"},
      {R"({"Title":7,"Kind":1,"Pages":1})", "Title: Integer where String belongs"},
      {R"({"Title":"A","Kind":1,"Pages":5000000000})", "Pages: 5000000000 is out of range"},
      {R"({"Title":"A","Kind":1,"Pages":1.5})", "Pages: Float where Integer belongs"},
      {R"([])", "Array where Object belongs"},
  };
  NodraConverter json(NodraSettings::ModelSettings());
  for (auto [text, failure] : cases) EXPECT_EQ(Failure(json.ToObject<Book>(text)), failure) << text;

  for (auto text : {"", "{", "{\"Title\":\"\xff\"}", "nonsense"}) EXPECT_FALSE(json.ToObject<Book>(text)) << text;
}

TEST(Nodra, RefusesWhatWouldExhaustItsReaders) {
  auto nested = [](int levels) { return std::string(levels, '[') + std::string(levels, ']'); };
  EXPECT_TRUE(NodraConverter::Parse(nested(100)));
  // The key ends in an escaped backslash and the value starts with an escaped quote; a depth count
  // that misreads either would take the 202 brackets for nesting.
  EXPECT_TRUE(NodraConverter::Parse(R"({"a\\":"\"[[)" + std::string(200, '[') + R"("})")) << "brackets in a text";
  // One level too many, far too many, never closed, and a number beyond the range of a double.
  for (const auto& text : {nested(101), nested(200'000), std::string(200'000, '['), std::string("1e999")})
    EXPECT_FALSE(NodraConverter::Parse(text)) << text.size();
}

TEST(Nodra, NamesThePlaceOfAFailure) {
  NodraConverter json;
  json.RegisterType<Vase>();
  struct {
    const char* json;
    const char* failure;
  } cases[] = {
      {R"({"Books":[{},{"Pages":"many"}]})", "Books[1].Pages: String where Integer belongs"},
      {R"({"Id":"no guid"})", "Id: no Guid"},
      {R"({"Counts":{"0":1,"7":"one"}})", "Counts.7: String where Integer belongs"},
      {R"({"Counts":{"Poetry":1}})", "it fits"},
      {R"({"Ornaments":[{"_t":"Vase"}]})", "it fits"},
      {R"({"Ornaments":[{"_t":"Book"}]})",
       "Ornaments[0]: Unknown type 'Book' implementing interface Pelto::Example::Ornament"},
      {R"({"Ornaments":[7]})",
       "Ornaments[0]: esse converter deveria tratar apenas casos de OBJETOS que possuem _t. JTokenType = Integer"},
  };
  for (auto [text, failure] : cases) EXPECT_EQ(Failure(json.ToObject<Shelf>(text)), failure) << text;
}

TEST(Nodra, MissingMembersKeepTheirDefaults) {
  NodraConverter json;
  // ModelSettings refuses this null; plain settings leave the default in place.
  auto read = json.ToObject<Book>(R"({"Kind":null})");
  ASSERT_TRUE(read) << Failure(read);
  EXPECT_EQ(read->Kind, Genre::Novel);
}

}
