/*
 * Answers the request for news from a text file in a language folder. Newsletter parses and sorts
 * the whole file in its constructor, GetNews leaves out the items that are dated in the future,
 * and Describe turns the others into messages. A malformed line is reported through
 * ContentFile::Fail.
 */
#include "server/news/News.h"

#include "server/api/Registry.h"
#include "server/content/Content.h"
#include "server/content/ContentFile.h"
#include "server/content/Pages.h"
#include "wire/Content.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

using Wire::NewsTag;

struct Newsletter {
  static constexpr std::string_view File = "news.txt";

  struct Item {
    std::string Name;
    DateTime Day;
    NewsTag Tag;
    std::string Title, Page;
  };

  explicit Newsletter(const std::filesystem::path& languageFolder) {
    const std::map<std::string, NewsTag> tags{{"update", NewsTag::Updates},
                                              {"problem", NewsTag::TechnicalIssues},
                                              {"event", NewsTag::Events},
                                              {"players", NewsTag::Community},
                                              {"general", NewsTag::General}};
    ContentFile file(languageFolder / File);
    for (const auto& line : file.Lines) {
      const auto& fields = line.Fields;
      // The code below indexes the fields and dereferences the day, so it relies on Fail not
      // returning.
      if (fields.size() != 5) file.Fail(line, "an item has five fields");
      auto day = DateTime::Parse(fields[1]);
      if (!day) file.Fail(line, "the second field is no day");
      if (!tags.contains(fields[2])) file.Fail(line, "there is no such kind of news");
      // A dash stands for an item without a page. It is stored as an empty string, which Describe
      // takes as a sign to add no action.
      Items.push_back({fields[0], *day, tags.at(fields[2]), fields[3], fields[4] == "-" ? "" : fields[4]});
    }
    // The sort is stable, so items of the same day stay in the order of the file.
    std::ranges::stable_sort(Items, std::greater(), &Item::Day);
  }

  std::vector<Item> Items;  // the newest first
};

Wire::NewsMessageModel Describe(const Call& call, const Newsletter::Item& item) {
  Wire::NewsMessageModel message{.Identificador = item.Name,
                                 .Category = item.Tag,
                                 .Image = {call.Pages.Address(call.Language, fmt::format("news-{}.svg", item.Name))},
                                 .Title = item.Title,
                                 .ReleaseDate = item.Day};
  if (item.Page.empty()) return message;
  message.Action = Wire::NewsActionType::ExternalUrl;
  message.ActionParameters = Wire::TextMap{{"url", call.Pages.Address(call.Language, item.Page)}};
  return message;
}

Wire::NewsMessageListModel GetNews(const Call& call) {
  Wire::NewsMessageListModel list;
  // Items can be written in advance: they stay hidden until the local time reaches their day.
  for (const auto& item :
       call.Content.Load<Newsletter>(call.Content.LanguageWith(Newsletter::File, call.Language)).Items)
    if (item.Day <= call.Now.ToLocal()) list.News.push_back(Describe(call, item));
  return list;
}

}

void RegisterNews(Registry& registry) { registry.Add(Wire::MirelApiEndpoint.NewsGet, GetNews); }

}
