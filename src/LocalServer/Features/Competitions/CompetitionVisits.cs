/*
 * Plays the home matches against visiting schools that fell due while the player was away. Receive
 * works out the time span, TimesBetween lists the fixed hours in it, and Play picks a school with
 * similar points, lets the umpire play the match and adds the result to the entry's visits.
 * visitedUntil marks how far this has come, so no hour is played twice. The two requests show the
 * visits, newest first, and sum up those not yet read.
 */
namespace Quorvin.LocalServer;

/// Matches against visiting schools, played automatically as long as the player's school is active itself.
sealed class CompetitionVisits : Feature
{
    const int AtWin = 25, AtLoss = -10, Nearest = 4;
    /// <summary>
    /// Counted from the school's last own match. Visitors stop coming after that until it plays
    /// again.
    /// </summary>
    const long Patience = 2 * TimeSpan.SecondsPerDay;

    // The first entry of the match's history: the game also changes the pitchers, because the player isn't there.
    const string NobodyIsThere = """[{"step":0,"isAsked":false,"isAlone":true}]""";

    static readonly int[] Hours = [10, 15, 20];

    public CompetitionVisits()
    {
        Get("/competitions/{0}/matches/visitor_histories", c => new VisitorHistories
        {
            visitorMatchHistories = [.. new CompetitionBook(c).Of(c.Number(0)).visits.AsEnumerable().Reverse().Select(visit => Shown(c, visit))],
        });
        Put("/competitions/{0}/matches/visitor_histories/check_unread", c => Conclude(new CompetitionBook(c).Of(c.Number(0))));
    }

    static VisitorHistory Shown(Call c, CompetitionVisit visit)
    {
        var school = c.Content.OtherSchools.Get(visit.school);
        return new()
        {
            UserScore = visit.runs,
            VisitorScore = visit.theirs,
            ChangedPoint = visit.change,
            VisitorSchoolName = school?.Name ?? "",
            VisitorSchoolSuffix = school?.Suffix ?? 0,
            CreatedAt = visit.playedAt,
        };
    }

    static VisitorGameConclusion Conclude(CompetitionEntry entry)
    {
        // readVisits is a number of visits, not a time, so new visits must be added at the end of
        // the list. A second call without new visits returns zeros.
        var news = entry.visits.Skip(entry.readVisits).ToList();
        entry.readVisits = entry.visits.Count;
        return new()
        {
            VisitorMatchCount = news.Count,
            VisitorMatchWinCount = news.Count(visit => visit.runs > visit.theirs),
            VisitorMatchLoseCount = news.Count(visit => visit.runs < visit.theirs),
            ChangedPoint = news.Sum(visit => visit.change),
        };
    }

    /// Plays the matches since the last visit, with the current team.
    public static void Receive(Call c, CompetitionBook book, CompetitionEntry entry)
    {
        // Stays 0 until the first own match is settled, so a school that only entered gets no
        // visitors.
        if (entry.playedAt == 0) return;
        var month = book.MonthOf(entry);
        // After an own match at 12:00 on day 3 and a return on day 8, the span ends at 12:00 on
        // day 5. That makes six matches: two on day 3, three on day 4 and one on day 5.
        long since = Math.Max(entry.visitedUntil, entry.playedAt), until = Math.Min(Math.Min(c.Now, month.End), entry.playedAt + Patience);
        if (until <= since) return;
        // Moved on before the matches are played, so one that can't take place isn't made up for
        // later.
        entry.visitedUntil = until;
        foreach (long time in TimesBetween(c, since, until)) Play(c, book, entry, time);
    }

    /// <summary>
    /// The start is excluded and the end included, so spans that follow each other neither repeat
    /// nor lose an hour. A day begins at startTimeOfDay, which is why that is subtracted: if it is
    /// 5, the match at 10 is five hours into the day.
    /// </summary>
    static IEnumerable<long> TimesBetween(Call c, long since, long until) =>
        from day in Enumerable.Range(c.DayOf(since), c.DayOf(until) - c.DayOf(since) + 1)
        from hour in Hours
        let time = c.StartOf(day) + (hour - c.Constants.startTimeOfDay) * TimeSpan.SecondsPerHour
        where time > since && time <= until
        select time;

    static void Play(Call c, CompetitionBook book, CompetitionEntry entry, long time)
    {
        // The random numbers depend only on the school and the time, so restarting the game doesn't change the results.
        var random = new Random((int)((c.Save.Account * 31 + time) % int.MaxValue));
        // Uses the points as they are after the earlier matches of the same span, so the order of
        // the times matters.
        var near = book.Reachable(entry, challenge: false, time).OrderBy(other => Math.Abs(other.Points - entry.points)).Take(Nearest).ToList();
        var visitor = near[random.Next(near.Count)];
        try
        {
            // Throws a refusal if the line-up isn't valid. The catch below ends this match only,
            // with no visit added and no points moved.
            LineUps.Check(c);
            var match = new MatchDetail
            {
                calledInning = Match.MatchCommon.CalledStartInning,
                stadiumId = c.Constants.match.stadiums.ownSchool,
                weather = c.Constants.match.weathers.sunny,
                order = c.Content.OtherSchools.TeamOf(visitor.School, visitor.Strength),
            };
            var start = MatchStart.Of(c, match, seed: random.Next());
            var report = c.Server.Umpire.Play(GameJson.Write(start), NobodyIsThere);
            int change = report.PlayerScore > report.RivalScore ? AtWin : report.PlayerScore < report.RivalScore ? AtLoss : 0;
            // Move changes the entry's points while the visit is being built, and the visit keeps
            // the change that it returns.
            entry.visits.Add(new()
            {
                school = visitor.School.Id,
                runs = report.PlayerScore,
                theirs = report.RivalScore,
                change = book.Move(entry, change, time),
                playedAt = time,
            });
        }
        // If a girl is away or a place is empty, the match doesn't take place.
        catch (Refusal refusal) { Log.Info($"[Competition] no match at home: {refusal.Reason}"); }
    }
}
