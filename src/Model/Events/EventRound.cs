namespace Quorvin.Model;

/// One week of an event, from Monday to Monday in Japanese time. All times are Unix seconds.
/// <param name="Number">Starts at 1. The event's table rows contain it in their ids.</param>
public sealed record EventRound(WeeklyEvent Event, int Number)
{
    /// The number of days between two rounds: one week for each event.
    public static readonly int Days = 7 * System.Enum.GetValues<WeeklyEvent>().Length;

    /// Events with their own matches, which need tickets.
    public static readonly WeeklyEvent[] Played = [WeeklyEvent.Ranking, WeeklyEvent.Scarecrow];

    const long Day = TimeSpan.SecondsPerDay, Week = 7 * Day;

    static readonly long First = new DateTimeOffset(2024, 1, 1, 4, 0, 0, TimeSpan.FromHours(9)).ToUnixTimeSeconds();

    public long StartAt => First + (Number - 1) * Days * Day + (int)Event * Week;
    public long EndAt => StartAt + Week;

    /// The time at which the result is available.
    public long CountedAt => EndAt + TimeSpan.SecondsPerHour;

    public long ResultEndAt => EndAt + 4 * Day;

    /// Events that need tickets are announced some days in advance.
    public long NoticeAt => Played.Contains(Event) ? StartAt - 3 * Day : StartAt;

    /// For rankings, the end itself is included.
    public bool IsOn(long now) => StartAt <= now && (now < EndAt || now == EndAt && Event == WeeklyEvent.Ranking);

    public bool IsCounted(long now) => now >= CountedAt;

    /// A match that began in time counts if it ends before the results are final.
    public bool Takes(long startedAt, long now) => IsOn(startedAt) && now < CountedAt;

    /// The scores are published every full hour.
    public long ToldAt(long now) => Math.Min(now, EndAt) / TimeSpan.SecondsPerHour * TimeSpan.SecondsPerHour;

    /// The full hours since the start, as a fraction of the week.
    public double Part(long now) => (double)((Math.Clamp(now, StartAt, EndAt) - StartAt) / TimeSpan.SecondsPerHour * TimeSpan.SecondsPerHour) / Week;

    /// The visible round at that time: announced, running, or with its result.
    public static EventRound? At(WeeklyEvent what, long now) => Nearest(what, now) is var round && round.NoticeAt <= now ? round : null;

    /// The visible round, or else the next one.
    public static EventRound Nearest(WeeklyEvent what, long now)
    {
        var round = new EventRound(what, (int)Math.Max(0, (now - First) / (Days * Day)));
        while (round.Number == 0 || round.ResultEndAt <= now) round = round with { Number = round.Number + 1 };
        return round;
    }
}
