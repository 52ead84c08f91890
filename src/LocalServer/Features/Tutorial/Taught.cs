using Quorvin.Match;

namespace Quorvin.LocalServer;

/// What the tutorial shows is booked by the usual rules, so that nothing changes when it is over. Once for each school.
static class Taught
{
    public static MatchGameSetContent? WinMatch(Call c)
    {
        var state = c.Save.Tutorial;
        if (state.matchWon) return null;
        state.matchWon = true;
        var match = new PendingMatch { id = c.Constants.orivelleStairs.tutorialStageId, startedAt = c.Now, start = SecondMatch(c) };
        c.Save.Stair.stages[match.id].starts++;
        var outcome = MatchOutcome.Of(Replay(c, match.start));
        var first = FirstMatch(c);
        Matches.Count(c, new() { start = first }, MatchOutcome.Of(Replay(c, first)));
        Matches.Count(c, match, outcome);
        // Before it she has scouted the ten and set their line-up.
        Missions.Count(c, MissionType.Gacha, CannedTutorial.Members.Length);
        Missions.Count(c, MissionType.SaveOrder);
        return StairMatches.Settle(c, match, outcome, [.. PlanOf(c).drops]);
    }

    public static MatchReport Replay(Call c, MatchStart match) => c.Server.Umpire.Play(GameJson.Write(match));

    public static MatchStart FirstMatch(Call c) => Start(c, PlanOf(c).first, FirstRival(c));

    /// It is played on the first stage of all.
    public static MatchStart SecondMatch(Call c) =>
        Start(c, PlanOf(c).second, Fixtures.Detail(c.Content, Master.OrivelleStairsGameStage.Get(c.Constants.orivelleStairs.tutorialStageId)!));

    public static MatchDetail FirstRival(Call c) => Fixtures.Detail(c.Content, PlanOf(c).first.match);

    public static LessonPlan PlanOf(Call c) => c.Content.Record<LessonPlan>("lessons");

    // With the ten girls who play in the tutorial.
    static MatchStart Start(Call c, LessonMatch lesson, MatchDetail rival)
    {
        var start = MatchStart.Of(c.Content, rival, Orders.Of(c.Save, CannedTutorial.TeamOf(c.Content).order!), lesson.Tactics, c.Save.PolicyNote,
            seed: lesson.match, terms: new() { Energy = (0, lesson.energyAnInning) });
        start.forced = lesson.Steps();
        return start;
    }
}
