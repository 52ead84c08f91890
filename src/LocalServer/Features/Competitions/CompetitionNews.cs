namespace Quorvin.LocalServer;

/// The winner of the last tournament, and the place of the player's school.
static class CompetitionNews
{
    const int Page = 107, PageOfEntries = 8;

    /// Null for a school that didn't take part or has no place.
    public static AnnouncementContent? Find(Call c)
    {
        if (c.Owner == null) return null;
        var book = new CompetitionBook(c);
        int last = book.IsOver ? book.Month.Number : book.Month.Number - 1;
        if (c.Save.Competitions.In(last) is not { places: { region: > 0 } places } entry) return null;
        var (month, area, region) = (book.MonthOf(entry), book.AreaOf(entry.region), Master.Local.Get(entry.region)!);
        string Best(CompetitionRankingType table, int place) => book.Table(month, table, place)[0].SchoolNameCompletion();
        var (stage, rank) = places.country > 0 ? (Master.Competition.Get(month.Id)!.title, places.country) : places.area > 0 ? (area.title, places.area)
            : (region.title, places.region);
        var page = Announcements.PageOf(c, Page);
        return new()
        {
            id = last,
            category = page.category,
            title = page.title,
            bannerImagePath = Announcements.BannerOf(c, PageOfEntries),
            content = string.Format(page.content, Master.Competition.Get(month.Id)!.title, Best(CompetitionRankingType.National, 0), area.title,
                Best(CompetitionRankingType.Area, area.id), region.title, Best(CompetitionRankingType.Local, region.id), stage, rank),
            priority = Announcements.PriorityOfNow,
            startAt = (int)Math.Min(month.Counted, c.Now), // the month may be in the future if the clock was set back
        };
    }
}
