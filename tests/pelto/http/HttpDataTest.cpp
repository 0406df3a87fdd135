/*
 * Checks that default fields such as lang stay out of the query string but remain in the request.
 */
#include "pelto/api/DefaultApiFields.h"
#include "pelto/http/QueryString.h"

namespace Pelto {

TEST(HttpData, FitsIntoAnAddress) {
  HttpData request{{"lang", "en"}, {"word", "a b"}};
  EXPECT_EQ(QueryString(ClearDefaultApiFields(request)), "?json=%7B%22word%22%3A%22a%20b%22%7D");
  EXPECT_EQ(request.AsJson(), R"({"lang":"en","word":"a b"})");
}

}
