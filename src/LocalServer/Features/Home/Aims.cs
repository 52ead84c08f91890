namespace Quorvin.LocalServer;

/// The suggestions for the day on the home screen.
static class Aims
{
    /// First a goal that needs only one more victory, then what ends soon. The story comes when there is nothing more
    /// urgent, and after its end normal matches. An important opponent has priority over a league prize.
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

    /// There isn't enough stamina for every match. Goals that can wait until tomorrow are left out.
    static bool IsTired(Call c) =>
        Club.Settled(c).act < Master.OrivelleStairsGameStageRequireResource.Where(price => price.IsAct()).Max(price => price.amount);

    static IEnumerable<Aim> Ending(Call c)
    {
        if (CupMatches(c) > 0) yield return new() { kind = Aim.Kind.Competition, place = "competition", endAt = CompetitionMonth.Now(c).End };
        foreach (var what in EventRound.Played)
            if (Events.RoundOf(c, what) is { } round && round.IsOn(c.Now)) yield return new() { kind = Aim.Kind.Event, place = "ranking", endAt = round.EndAt };
    }

    /// The number of tournament matches left today; 0 before the school has entered.
    static int CupMatches(Call c)
    {
        var month = CompetitionMonth.Now(c);
        return c.Now < month.End && c.Save.Competitions.In(month.Number) is { places: null } entry
            ? CompetitionMatches.LeftToday(c, entry) : 0;
    }

    /// Stories come before games, except for the very first one, which follows the first victory.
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
