using Quorvin.LocalServer;
using Quorvin.Model;

namespace Quorvin.Pack;

/// Checks the weekly events: each is announced the day before and in the news, its rewards come with a letter, and every banner
/// has its picture.
sealed partial class RuleCheck
{
    const string EventWords = "texts/keys/title.csv", Notices = "pages/index.csv", Presents = "server/presents.json",
        BannerList = "server/banners.json", BannerPictures = "layouts/Web/banners";

    void CheckEvents(GameContent content, Faults faults)
    {
        foreach (var what in System.Enum.GetValues<WeeklyEvent>())
            foreach (var (path, name) in new[] { (EventWords, $"Tomorrow{what}"), (Notices, $"week {what}"), (Presents, $"{what}".ToLowerInvariant()) })
                if (!Has(path, name)) faults.Add(path, 1, $"there is no '{name}'");
        foreach (var banner in content.Record<Banners>().banners)
            if ($"{BannerPictures}/{banner.picture}_m.xml" is var picture && !sources.Has(picture))
                faults.Add(BannerList, LineOf(BannerList, $"\"{banner.picture}\""), $"there is no {picture}");
    }
}
