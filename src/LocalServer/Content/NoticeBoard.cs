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
        const string Day = "day ", Week = "week ", Practice = "practice weekend";

        public int id;
        public string category = "";
        public string title = "";
        public string content = ""; // a page
        public int priority;
        public int youthRank; // what a school needs to find it in the list

        /// A date, "day 3" of the school, "week Ranking" for the weeks of an event, or "practice weekend". Without it the notice is not listed, and other screens show it.
        public string from = "";

        /// It is listed only as long as this event is.
        public WeeklyEvent? About => from.StartsWith(Week, StringComparison.Ordinal) ? Enum.Parse<WeeklyEvent>(from[Week.Length..]) : null;

        public bool IsAboutPractice => from == Practice;

        /// Unix seconds.
        public long StartsAt(long founded, long now) => About is { } about ? EventRound.Nearest(about, now).NoticeAt
            : from.StartsWith(Day, StringComparison.Ordinal)
            ? founded + (long)TimeSpan.FromDays(int.Parse(from[Day.Length..], CultureInfo.InvariantCulture) - 1).TotalSeconds
            : DateTimeOffset.Parse(from, CultureInfo.InvariantCulture).ToUnixTimeSeconds();
    }
}
