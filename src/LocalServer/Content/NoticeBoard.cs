using System.Globalization;

namespace Quorvin.LocalServer;

/// Everything that the club has to announce.
public sealed class NoticeBoard
{
    /// Pages name by it the ranking that is on, or the next one.
    public const string Ranking = "{ranking}";

    public List<Notice> announcements = [];

    public sealed class Notice
    {
        const string Day = "day ", Week = "week ", Practice = "practice weekend", Clock = "clock";
        const int ClockDays = 31; // by then the next tournament has begun

        public int id;
        public string category = "";
        public string title = "";
        public string content = ""; // a page
        public int priority;
        public int youthRank; // what a school needs to find it in the list

        /// A date, "day 3" of the school, "week Ranking" for the weeks of an event, "practice weekend", or "clock" when that was set back.
        /// Without it the notice is not listed, and other screens show it.
        public string from = "";

        /// It is listed only as long as this event is.
        WeeklyEvent? About => from.StartsWith(Week, StringComparison.Ordinal) ? Enum.Parse<WeeklyEvent>(from[Week.Length..]) : null;

        bool IsAboutPractice => from == Practice;
        bool IsAboutClock => from == Clock;

        /// What it tells of is going on, not only announced or counted.
        public bool IsOn(Call c) =>
            About is { } about ? EventRound.Nearest(about, c.Now).IsOn(c.Now) : IsAboutPractice ? PracticeWeekend.IsOn(c.Today) : IsAboutClock;

        /// Unix seconds. Null when it isn't to be listed.
        public long? StartsAt(Call c, Save? school, long founded)
        {
            if (from == "") return null;
            if (About is { } about) return EventRound.Nearest(about, c.Now) is var round && Events.IsOver(school, round) ? null : round.NoticeAt;
            if (IsAboutPractice) return c.StartOf(PracticeWeekend.FirstDay(c.Today));
            if (IsAboutClock) return school?.Stamps.clockSetBackAt is > 0 and var since && c.Now < since + ClockDays * TimeSpan.SecondsPerDay ? since : null;
            return from.StartsWith(Day, StringComparison.Ordinal)
                ? founded + (long)TimeSpan.FromDays(int.Parse(from[Day.Length..], CultureInfo.InvariantCulture) - 1).TotalSeconds
                : DateTimeOffset.Parse(from, CultureInfo.InvariantCulture).ToUnixTimeSeconds();
        }
    }
}
