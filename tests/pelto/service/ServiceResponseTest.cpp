/*
 * Checks how the outcome of a request becomes a ServiceResponse: whether it counts as a success,
 * what support code it shows and what text it carries. Tables of made-up requests and server
 * answers go in, and no network is used. The last test follows one support code through responses
 * of different data types.
 */
#include "pelto/service/ServiceResponse.h"

#include "pelto/service/RequestText.h"

namespace Pelto {

constexpr UriCode Login{"player/login", 1001};

TEST(ServiceResponse, NamesWhatFailed) {
  struct {
    HttpSupportCode request;
    const char* code;
    bool ok, serverError;
  } cases[] = {
      {{.Step = Login, .HttpStatusCode = 200}, "1001-200-0-1", true, true},
      {{.Step = Login, .HttpStatusCode = 200, .Exception = "no JSON"}, "1001-200-1-1", true, true},
      {{.Step = Login, .HttpStatusCode = 500, .Error = "HTTP/1.1 500", .IsHttpError = true},
       "1001-500-0-1",
       false,
       true},
      {{.Step = Login, .HttpStatusCode = 5}, "1001-005-0-1", true, true},
      {{.Step = Login, .Error = "Couldn't connect", .IsNetworkError = true}, "1001--0-0", false, false},
      {{.Step = Login, .Error = "Request aborted", .IsNetworkError = true}, "1001--0-0", false, true},
  };
  // The code joins the step's number, the status in three digits, a 1 for an exception and a 0 for
  // a network error: status 5 gives "1001-005-0-1". A missing status leaves its place empty. An
  // exception alone doesn't make the response fail.
  for (const auto& [request, code, ok, serverError] : cases) {
    ServiceResponse<> response(request);
    EXPECT_EQ(response.SupportCode.Code(), code);
    EXPECT_EQ(response.Ok(), ok) << code;
    EXPECT_EQ(response.Fail(), !ok) << code;
    EXPECT_EQ(response.IsServerError(), serverError) << code << request.Error;
    EXPECT_EQ(response.ErrorDescription, request.Error);
  }
  // Without a request behind it, the places after the first read "empty".
  EXPECT_EQ(Success().SupportCode.Code(), "2001-empty-empty-empty");
  EXPECT_EQ(Failure(Login).SupportCode.Code(), "1001-empty-empty-empty");
}

TEST(HttpSupportCode, TellsEverythingItKnows) {
  HttpSupportCode request{.Step = Login, .HttpStatusCode = 500, .Error = "no", .IsHttpError = true};
  EXPECT_EQ(ToString(request, "http://a"),
            "HttpStatusCode: 500\nError: no\nIsNetworkError: False\nIsHttpError: True\nHasInternet: True\n"
            "HttpUrl: http://a\n");
}

TEST(ServiceResponse, TellsWhenTheServerIsClosed) {
  using enum ApiResponseStatus;
  struct {
    ApiResponseStatus status;
    const char* description;
    bool closed;
  } cases[] = {{Error, "", false},
               {InputError, "", false},
               {Maintenance, "Maintenance", true},
               {MustUpdate, "MustUpdate", true}};
  // Only the two closing states put their name into the description; the server's own message is
  // kept for all four.
  for (auto [status, description, closed] : cases) {
    ServiceResponse<> response(ApiResponse<>{{.Status = status, .Msg = "Back at noon"}, {.Step = Login}});
    EXPECT_EQ(response.ErrorDescription, description);
    EXPECT_EQ(response.IsClosed(), closed);
    EXPECT_EQ(response.Message, "Back at noon");
    EXPECT_TRUE(response.Fail());
  }
}

TEST(ServiceResponse, AFailureFitsEveryOperation) {
  ApiResponse<> answer{{.Ok = true}, {.Step = Login, .HttpStatusCode = 200}};
  ServiceResponse<int> coins = Success(5, answer);
  EXPECT_EQ(coins.Data, 5);
  EXPECT_EQ(coins.SupportCode.Code(), "1001-200-0-1");

  // A failure made without a data type can be assigned to a response of any. The old 5 is reset to
  // 0, but the support code survives, even on the way from int to string below.
  coins = Failure(answer);  // the server was content, but the game isn't
  EXPECT_TRUE(coins.Fail());
  EXPECT_EQ(coins.Data, 0);
  EXPECT_EQ(ServiceResponse<std::string>(Failure(coins)).SupportCode.Code(), "1001-200-0-1");
}

}
