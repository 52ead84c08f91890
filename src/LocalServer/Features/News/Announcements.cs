namespace Quorvin.LocalServer;

/// What the club announces, and the banners that lead there.
sealed class Announcements : Feature
{
    public Announcements()
    {
        Get("/announcements", Listed).Open();
        Get("/announcements/{0}", Single).Open();
        Get("/events/announcements/{0}", Single);
        Get("/announcements_with_auth", Listed);
        Get("/announcements_with_auth/{0}", Single);
        Post("/apologies", _ => new Apologies());       // nobody runs this server, so nobody has to
        Get("/title", c => new TitleModel { titleBanners = [.. BannersOf(c).Select(banner => new TitleBanner { imagePath = banner.picture, link = banner.link })] }).Open();
        Get("/mypage_banners", c => new PlayerMypageBanner
        {
            mypageBanners = [.. BannersOf(c).Select((banner, i) => new MypageBanner { id = (uint)i + 1, title = banner.title, imagePath = banner.picture, link = banner.link, priority = -i })],
        });
    }

    /// The ids of what a player of this school finds in the list.
    public static int[] IdsFor(Call c) => [.. Listed(c).announcements.Select(notice => notice.id)];

    static List<Banners.Banner> BannersOf(Call c) => c.Content.Record<Banners>("banners").banners;

    static List<NoticeBoard.Notice> NoticesOf(Call c) => c.Content.Record<NoticeBoard>("announcements").announcements;

    static AnnouncementContents Listed(Call c)
    {
        long founded = Founded(c);
        int rank = SchoolOf(c)?.User.youthRank ?? 0;
        var shown = NoticesOf(c).Where(notice => notice.from != "" && notice.youthRank <= rank).Select(notice => Shown(c, notice, founded));
        if (CompetitionNews.Find(c) is { } result) shown = shown.Append(result);
        return new() { announcements = [.. shown.Where(notice => notice.startAt <= c.Now).OrderByDescending(notice => notice.priority)] };
    }

    static AnnouncementContent Single(Call c)
    {
        int id = c.Number(0);
        return NoticesOf(c).Find(notice => notice.id == id) is { } notice ? Shown(c, notice, Founded(c))
            : CompetitionNews.Find(c) is { } result && result.id == id ? result : throw new Refusal(Reason.Ended);
    }

    /// For whoever fills in what has happened.
    public static NoticeBoard.Notice PageOf(Call c, int id) => NoticesOf(c).Find(notice => notice.id == id)!;

    // Before the login it is the newest school of this machine.
    static Save? SchoolOf(Call c) => c.Owner ?? c.Server.State.All.MaxBy(save => save.Founded);

    static long Founded(Call c) => SchoolOf(c)?.Founded is > 0 and var founded ? founded : c.Now;

    // The build draws them.
    static string BannerOf(Call c, int id) => $"notice-{id}.png" is var picture && c.Content.Asset($"/banners/{picture}") != null ? picture : "";

    static AnnouncementContent Shown(Call c, NoticeBoard.Notice notice, long founded) => new()
    {
        id = notice.id, category = notice.category, title = notice.title, priority = notice.priority,
        content = notice.content.Replace(NoticeBoard.Ranking, $"{EventRound.Nearest(WeeklyEvent.Ranking, c.Now).Number}"),
        bannerImagePath = BannerOf(c, notice.id),
        startAt = (int)(notice.from == "" ? founded : notice.IsAboutPractice ? c.StartOf(PracticeWeekend.FirstDay(c.Today)) : notice.StartsAt(founded, c.Now)),
    };
}
