namespace Quorvin.LocalServer;

/// What home tells the player to do today.
static class Aims
{
    /// One win that is missing comes first, then what ends soon. The story goes on when nothing else calls, and after its end there are always matches.
    /// A great rival who waits is worth more than a prize of the league.
    public static List<Aim> Of(Call c)
    {
        var league = c.Save.League.set.leagueMatchSetId != 0 ? new LeagueBook(c).Aim : null;
        var aims = Ending(c).Where(aim => aim.endAt > c.Now && aim.endAt <= c.StartOf(c.Today + 2)).OrderBy(aim => aim.endAt).ToList();
        var next = NextOnTheSteps(c);
        if (next is { kind: Aim.Kind.Showdown }) aims.Add(next);
        if (league is { kind: not Aim.Kind.Platinum }) aims.Insert(league is { kind: Aim.Kind.Promotion, number: 1 } ? 0 : aims.Count, league);
        if (next is { kind: not Aim.Kind.Showdown }) aims.Add(next);
        if (CupMatches(c) is > 0 and var left && !aims.Exists(aim => aim.kind == Aim.Kind.Competition))
            aims.Add(new() { kind = Aim.Kind.CupMatches, place = "competition", number = left });
        if (league is { kind: Aim.Kind.Platinum }) aims.Add(league);
        if (IsTired(c)) aims.RemoveAll(aim => aim.kind is Aim.Kind.Story or Aim.Kind.Chapter or Aim.Kind.Showdown or Aim.Kind.LeagueSet or Aim.Kind.Platinum);
        return aims;
    }

    /// The stamina no longer reaches for every match. What goes on tomorrow just as well is then no aim of today.
    static bool IsTired(Call c) =>
        Club.Settled(c).act < Master.OrivelleStairsGameStageRequireResource.Where(price => price.IsAct()).Max(price => price.amount);

    static IEnumerable<Aim> Ending(Call c)
    {
        if (CupMatches(c) > 0) yield return new() { kind = Aim.Kind.Competition, place = "competition", endAt = CompetitionMonth.Now(c).End };
        foreach (var what in EventRound.Played)
            if (Events.RoundOf(c, what) is { } round && round.IsOn(c.Now)) yield return new() { kind = Aim.Kind.Event, place = "ranking", endAt = round.EndAt };
    }

    /// How many the school may play today. None before it has entered.
    static int CupMatches(Call c)
    {
        var month = CompetitionMonth.Now(c);
        return c.Now < month.End && c.Save.Competitions.In(month.Number) is { places: null } entry
            ? CompetitionMatches.LeftToday(c, entry) : 0;
    }

    /// What there is to read comes before the games, but the very first story follows the first victory.
    static Aim? NextOnTheSteps(Call c)
    {
        if (Stairs.Next(c) is not { id: var chapter }) return null;
        var steps = c.Constants.orivelleStairs;
        var unread = Master.OrivelleStairsStoryStage.FirstOrDefault(story => story.chapterId == chapter && !story.isBonus
            && (story.id != steps.firstStoryStageId || c.Save.Stair.IsCleared(steps.firstGameStageId))
            && c.Save.Stair.stages.GetValueOrDefault(story.id) is { cleared: false });
        return unread != null ? new() { kind = Aim.Kind.Story, place = $"match/{chapter}/{unread.id}", number = unread.id }
            : new() { kind = Triumphs.EndOf(c, chapter) is { IsNext: true } ? Aim.Kind.Showdown : Aim.Kind.Chapter, place = $"match/{chapter}" };
    }
}
