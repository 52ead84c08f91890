using System.Globalization;

namespace Quorvin.LocalServer;

/// All announcements of the club.
public sealed class NoticeBoard
{
    /// The current or next ranking. Pages refer to it by this name.
    public const string Ranking = "{ranking}";

    public List<Notice> announcements = [];

    public sealed class Notice
    {
        const string Day = "day ", Week = "week ", Practice = "practice weekend", Clock = "clock";
        const int ClockDays = 31; // by then the next tournament has begun

        public int id;
        public string category = "";
        public string title = "";
        public string content = ""; // the name of a page
        public int priority;
        public int youthRank; // the school rank from which it is listed

        /// A date, "day 3" of the school, "week Ranking" for the weeks of an event, "practice weekend", or "clock" when
        /// the clock was set back. Without it the notice isn't listed, and is shown by other screens.
        public string from = "";

        /// The notice is listed only during this event.
        WeeklyEvent? About => from.StartsWith(Week, StringComparison.Ordinal) ? Enum.Parse<WeeklyEvent>(from[Week.Length..]) : null;

        bool IsAboutPractice => from == Practice;
        bool IsAboutClock => from == Clock;

        /// The event of the notice is running, not only announced or being counted.
        public bool IsOn(Call c) =>
            About is { } about ? EventRound.Nearest(about, c.Now).IsOn(c.Now) : IsAboutPractice ? PracticeWeekend.IsOn(c.Today) : IsAboutClock;

        /// Unix seconds. Null when the notice isn't listed.
        public long? StartsAt(Call c, Save? school, long founded)
        {
            if (from == "") return null;
            if (About is { } about) return IsOn(c) && EventRound.Nearest(about, c.Now) is var round && !Events.IsOver(school, round) ? round.StartAt : null;
            if (IsAboutPractice) return c.StartOf(PracticeWeekend.FirstDay(c.Today));
            if (IsAboutClock) return school?.Stamps.clockSetBackAt is > 0 and var since && c.Now < since + ClockDays * TimeSpan.SecondsPerDay ? since : null;
            return from.StartsWith(Day, StringComparison.Ordinal)
                ? founded + (long)TimeSpan.FromDays(int.Parse(from[Day.Length..], CultureInfo.InvariantCulture) - 1).TotalSeconds
                : DateTimeOffset.Parse(from, CultureInfo.InvariantCulture).ToUnixTimeSeconds();
        }
    }
}
