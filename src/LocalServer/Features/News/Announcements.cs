namespace Quorvin.LocalServer;

/// The announcements of the club, and their banners.
sealed class Announcements : Feature
{
    /// Current announcements have a higher priority than this.
    public const int PriorityOfNow = 100_000;

    const int RankWeight = 100;

    public Announcements()
    {
        Get("/announcements", Listed).AlwaysOpen();
        Get("/announcements/{0}", Single).AlwaysOpen();
        Get("/events/announcements/{0}", Single);
        Get("/announcements_with_auth", Listed);
        Get("/announcements_with_auth/{0}", Single);
        Post("/apologies", _ => new Apologies());       // always empty, because there is no operator
        Get("/title", c => new TitleModel
        {
            titleBanners = [.. BannersOf(c).Select(banner => new TitleBanner { imagePath = banner.picture, link = banner.link })],
        }).Open();
        Get("/mypage_banners", c => new PlayerMypageBanner
        {
            mypageBanners = [.. BannersOf(c).Select((banner, i) => new MypageBanner
            {
                id = (uint)i + 1, title = banner.title, imagePath = banner.picture, link = banner.place != "" ? banner.place : banner.link, priority = -i,
            })],
        });
    }

    /// The ids of the announcements that this school can see.
    public static int[] IdsFor(Call c) => [.. Listed(c).announcements.Select(notice => notice.id)];

    static IEnumerable<Banners.Banner> BannersOf(Call c)
    {
        int[] listed = IdsFor(c);
        long age = c.Now - Founded(c);
        return c.Content.Record<Banners>().banners.Where(banner => (banner.days == 0 || age < banner.days * TimeSpan.SecondsPerDay)
            && (banner.notice == 0 || listed.Contains(banner.notice) && PageOf(c, banner.notice).IsOn(c)));
    }

    static List<NoticeBoard.Notice> NoticesOf(Call c) => c.Content.Record<NoticeBoard>().announcements;

    static AnnouncementContents Listed(Call c)
    {
        int rank = SchoolOf(c)?.User.youthRank ?? 0;
        var shown = NoticesOf(c).Where(notice => notice.youthRank <= rank && notice.StartsAt(c, SchoolOf(c), Founded(c)) <= c.Now)
            .Select(notice => Shown(c, notice));
        if (CompetitionNews.Find(c) is { } result) shown = shown.Append(result);
        return new() { announcements = [.. shown.OrderByDescending(notice => notice.startAt).ThenByDescending(notice => notice.priority)] };
    }

    static AnnouncementContent Single(Call c)
    {
        int id = c.Number(0);
        return NoticesOf(c).Find(notice => notice.id == id) is { } notice ? Shown(c, notice)
            : CompetitionNews.Find(c) is { } result && result.id == id ? result : throw new Refusal(Reason.Ended);
    }

    /// Fills in the player's current data.
    public static NoticeBoard.Notice PageOf(Call c, int id) => NoticesOf(c).Find(notice => notice.id == id)!;

    /// The picture for the list, if the build has created one.
    public static string BannerOf(Call c, int id) => $"notice-{id}.png" is var picture && c.Content.Asset($"/banners/{picture}") != null ? picture : "";

    // Before the login, uses the newest school on this machine.
    static Save? SchoolOf(Call c) => c.Owner ?? c.Server.NewestSchool;

    static long Founded(Call c) => SchoolOf(c)?.Founded is > 0 and var founded ? founded : c.Now;

    // Sorts announcements of the same hour. First current events, then the latest unlocks of the school.
    static int PriorityOf(Call c, NoticeBoard.Notice notice) => (notice.IsOn(c) ? PriorityOfNow : 0) + notice.youthRank * RankWeight + notice.priority;

    static AnnouncementContent Shown(Call c, NoticeBoard.Notice notice) => new()
    {
        id = notice.id, category = notice.category, title = notice.title, priority = PriorityOf(c, notice),
        content = notice.content.Replace(NoticeBoard.Ranking, $"{EventRound.Nearest(WeeklyEvent.Ranking, c.Now).Number}"),
        bannerImagePath = BannerOf(c, notice.id),
        startAt = (int)(notice.StartsAt(c, SchoolOf(c), Founded(c)) ?? Founded(c)),
    };
}
