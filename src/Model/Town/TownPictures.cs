using Quorvin.Model.Master;

namespace Quorvin.TownMap;

/// The town follows the year: in winter, places that have a picture with snow show that one.
public static class TownPictures
{
    const int Winter = 3;

    public static string Of(string place) =>
        LoginBonusSheet.Season == Winter && Picture.Find($"ui/backgrounds/{place}-winter") != null ? $"{place}-winter" : place;
}
