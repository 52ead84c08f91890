using Quorvin.Match;

namespace Quorvin.LocalServer;

/// What the tutorial shows is booked by the usual rules, so that nothing changes when it is over. Once for each school.
static class Taught
{
    /// She has won it, and her first ten have come.
    public static void Book(Call c)
    {
        if (c.Save.Tutorial.matchWon) return;
        c.Save.Tutorial.matchWon = true;
        var first = FirstMatch(c);
        Matches.Count(c, new() { start = first }, MatchOutcome.Of(Replay(c, first)));
        Missions.Count(c, MissionType.Gacha, CannedTutorial.Members.Length);
    }

    public static MatchReport Replay(Call c, MatchStart match) => c.Server.Umpire.Play(GameJson.Write(match));

    public static MatchStart FirstMatch(Call c) => Start(c, PlanOf(c).first, FirstRival(c), CannedTutorial.TeamBefore(c.Content));

    public static MatchStart SecondMatch(Call c) => Start(c, PlanOf(c).second, SecondRival(c), CannedTutorial.TeamOf(c.Content));

    static MatchDetail SecondRival(Call c) =>
        Trained(c, PlanOf(c).second, Fixtures.Detail(c.Content, Master.OrivelleStairsGameStage.Get(c.Constants.orivelleStairs.tutorialStageId)!));

    public static MatchDetail FirstRival(Call c) => Trained(c, PlanOf(c).first, Fixtures.Detail(c.Content, PlanOf(c).first.match));

    public static LessonPlan PlanOf(Call c) => c.Content.Record<LessonPlan>("lessons");

    static MatchDetail Trained(Call c, LessonMatch lesson, MatchDetail rival)
    {
        var squad = c.Content.Table<School>().Get(c.Content.Table<Fixture>().Get(lesson.match)!.schoolId)!.Squad;
        rival.order = Orders.Of(c.Content, squad with
        {
            Members = [.. squad.Members.Select(girl => girl with { Level = girl.Level + (girl.Turn == 0 ? lesson.levels : lesson.pitcherLevels) })],
        });
        return rival;
    }

    static MatchStart Start(Call c, LessonMatch lesson, MatchDetail rival, PlayerTeam team)
    {
        var start = MatchStart.Of(c.Content, rival, Orders.Of(c.Save, CannedTutorial.Starters(team).order!), lesson.Tactics, c.Save.PolicyNote, seed: lesson.match);
        start.forced = lesson.Steps();
        (start.batFirst ? start.batFirstTeam : start.fieldFirstTeam).energyAnInning = lesson.energyAnInning;
        return start;
    }
}
