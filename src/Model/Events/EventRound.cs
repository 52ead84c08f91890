namespace Quorvin.Model;

/// One week of an event, from Monday to Monday by Japan's clocks. All times are Unix seconds.
/// <param name="Number">Counted from 1. The rows of the event have it in their ids.</param>
public sealed record EventRound(WeeklyEvent Event, int Number)
{
    /// From one round to the next: a week for each event.
    public static readonly int Days = 7 * System.Enum.GetValues<WeeklyEvent>().Length;

    /// Those with matches of their own, for which one needs tickets.
    public static readonly WeeklyEvent[] Played = [WeeklyEvent.Ranking, WeeklyEvent.Scarecrow];

    const long Day = TimeSpan.SecondsPerDay, Week = 7 * Day;

    static readonly long First = new DateTimeOffset(2024, 1, 1, 4, 0, 0, TimeSpan.FromHours(9)).ToUnixTimeSeconds();

    public long StartAt => First + (Number - 1) * Days * Day + (int)Event * Week;
    public long EndAt => StartAt + Week;

    /// Then the result is there.
    public long CountedAt => EndAt + TimeSpan.SecondsPerHour;

    public long ResultEndAt => EndAt + 4 * Day;

    /// Those that need tickets are announced some days before.
    public long NoticeAt => Played.Contains(Event) ? StartAt - 3 * Day : StartAt;

    /// The last instant still belongs to a ranking.
    public bool IsOn(long now) => StartAt <= now && (now < EndAt || now == EndAt && Event == WeeklyEvent.Ranking);

    public bool IsCounted(long now) => now >= CountedAt;

    /// What began in time counts if it ends before everything is counted.
    public bool Takes(long startedAt, long now) => IsOn(startedAt) && now < CountedAt;

    /// How things stand is told every full hour.
    public long ToldAt(long now) => Math.Min(now, EndAt) / TimeSpan.SecondsPerHour * TimeSpan.SecondsPerHour;

    /// The full hours since the start, as a part of the week.
    public double Part(long now) => (double)((Math.Clamp(now, StartAt, EndAt) - StartAt) / TimeSpan.SecondsPerHour * TimeSpan.SecondsPerHour) / Week;

    /// The round that players hear of at that time: announced, running or with its result.
    public static EventRound? At(WeeklyEvent what, long now) => Nearest(what, now) is var round && round.NoticeAt <= now ? round : null;

    /// That one, or else the next.
    public static EventRound Nearest(WeeklyEvent what, long now)
    {
        var round = new EventRound(what, (int)Math.Max(0, (now - First) / (Days * Day)));
        while (round.Number == 0 || round.ResultEndAt <= now) round = round with { Number = round.Number + 1 };
        return round;
    }
}
