using System.Globalization;

namespace Quorvin.LocalServer;

/// Everything that the club has to announce.
public sealed class NoticeBoard
{
    public List<Notice> announcements = [];

    public sealed class Notice
    {
        const string Day = "day ";

        public int id;
        public string category = "";
        public string title = "";
        public string content = ""; // a page
        public int priority;
        public int youthRank; // what a school needs to find it in the list

        /// A date, or "day 3" of the school. Without it the notice is not listed, and other screens show it.
        public string from = "";

        /// Unix seconds.
        public long StartsAt(long founded) => from.StartsWith(Day, StringComparison.Ordinal)
            ? founded + (long)TimeSpan.FromDays(int.Parse(from[Day.Length..], CultureInfo.InvariantCulture) - 1).TotalSeconds
            : DateTimeOffset.Parse(from, CultureInfo.InvariantCulture).ToUnixTimeSeconds();
    }
}
