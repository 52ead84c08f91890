using Quorvin.Match;

namespace Quorvin.LocalServer;

/// Adds the results of the tutorial by the normal rules, so that nothing changes when it is over. Runs once per school.
static class Taught
{
    /// The player has won the match, and her first ten girls have joined.
    public static void Book(Call c)
    {
        if (c.Save.Tutorial.matchWon) return;
        c.Save.Tutorial.matchWon = true;
        var first = FirstMatch(c);
        Matches.Count(c, new() { start = first }, MatchOutcome.Of(Replay(c, first)));
        Missions.Count(c, MissionType.Gacha, CannedTutorial.Members.Length);
    }

    public static MatchReport Replay(Call c, MatchStart match) => c.Server.Umpire.Play(GameJson.Write(match));

    public static MatchStart FirstMatch(Call c)
    {
        var lesson = PlanOf(c).first;
        var start = MatchStart.Of(c.Content, FirstRival(c), Orders.Of(c.Save, CannedTutorial.FirstTeam(c.Content).order!), lesson.Tactics,
            c.Save.PolicyNote, seed: lesson.match);
        start.forced = lesson.Steps();
        return start;
    }

    public static MatchDetail FirstRival(Call c)
    {
        var lesson = PlanOf(c).first;
        var rival = Fixtures.Detail(c.Content, lesson.match);
        var squad = c.Content.Table<School>().Get(c.Content.Table<Fixture>().Get(lesson.match)!.schoolId)!.Squad;
        rival.order = Orders.Of(c.Content, squad with
        {
            Members = [.. squad.Members.Select(girl => girl with { Level = girl.Level + (girl.Turn == 0 ? lesson.levels : lesson.pitcherLevels) })],
        });
        return rival;
    }

    public static LessonPlan PlanOf(Call c) => c.Content.Record<LessonPlan>();
}
