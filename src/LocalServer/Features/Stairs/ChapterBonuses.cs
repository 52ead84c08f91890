using Quorvin.Model.OrivelleStairs;

namespace Quorvin.LocalServer;

/// When a chapter brings more points for the school rank: for some days after it was unlocked, one
/// of the older ones each weekend, and all of them on the club's anniversary.
static class ChapterBonuses
{
    const int PriorityOfClub = 3, PriorityOfNew = 2, PriorityOfOld = 1;
    const int ClubDay = 4; // named after the calm at sea at four o'clock

    public static bool IsClubDay(Call c) => DateOnly.FromDayNumber(c.Today).Day == ClubDay;

    public static Bonus? Of(Call c, int chapter)
    {
        if (IsClubDay(c) && c.Save.Stair.chapters.ContainsKey(chapter))
            return new() { startAt = (int)c.StartOf(c.Today), expireAt = (int)c.StartOf(c.Today + 1), priority = PriorityOfClub };
        int[] opened = [.. c.Save.Stair.chapters.Where(record => Stairs.IsMain(record.Key)).OrderBy(record => record.Value.openedAt)
            .ThenBy(record => record.Key).Select(record => record.Key)];
        int place = Array.IndexOf(opened, chapter);
        // The very first chapter has no bonus for new chapters.
        return (place > 0 ? NewBonus(c, chapter) : null) ?? (place >= 0 && place < opened.Length - 1 ? OldBonus(c, opened, chapter) : null);
    }

    static Bonus? NewBonus(Call c, int chapter)
    {
        long start = c.Save.Stair.chapters[chapter].openedAt, end = start + c.Content.Record<MatchRules>().bonus.days * TimeSpan.SecondsPerDay;
        return c.Now < end ? new() { startAt = (int)start, expireAt = (int)end, priority = PriorityOfNew } : null;
    }

    static Bonus? OldBonus(Call c, int[] opened, int chapter)
    {
        int today = c.Today, saturday = today - ((int)DateOnly.FromDayNumber(today).DayOfWeek + 1) % 7;
        if (today - saturday > 1 || opened[saturday / 7 % (opened.Length - 1)] != chapter) return null;
        return new() { startAt = (int)c.StartOf(saturday), expireAt = (int)c.StartOf(saturday + 2), priority = PriorityOfOld };
    }

    /// The bonus on rank points, in tenths of a percent; 0 for none.
    public static int RateOf(Call c, int chapter) =>
        Of(c, chapter) is { } bonus && bonus.startAt <= c.Now && c.Now < bonus.expireAt ? c.Content.Record<MatchRules>().bonus.rate : 0;
}
