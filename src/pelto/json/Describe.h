#pragma once
#include <string_view>

#include <boost/describe.hpp>

namespace Pelto {

// Describes a class for JSON and for the database. Only the members that are listed are stored:
//   struct Wallet {
//     static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Wallet";
//     Guid Id;
//     int Coins = 0;
//     bool Shaking = false;
//   };
//   BOOST_DESCRIBE_STRUCT(Wallet, (), (Id, Coins))
//
// The first brackets list the bases. A class with private members uses BOOST_DESCRIBE_CLASS inside the class. A class
// can state names for files and messages, which then don't depend on the names in the code:
//   StoreName   makes the class a document and names its store; each such class needs its own
//   TypeName    the class's "_t", if it is neither the last part of StoreName nor the name of the class
//   WireNames   members with another name in JSON: {{"CoinCount", "Coins"}}
struct WireName {
  std::string_view Member, Name;
};

template <class T>
concept Described = boost::describe::has_describe_members<T>::value;

}
