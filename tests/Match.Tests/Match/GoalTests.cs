using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.NeoUi.Scarecrow;

namespace Quorvin.Match;

/// What some matches count before the player's eyes.
public sealed class GoalTests : MatchOnScreen
{
    string Text(string name) => Scene.Object.Find(name)!.Get<Text>()!.Value;

    [Fact]
    public void Home_runs_are_counted_with_their_points()
    {
        var match = Open(seed: 1);
        (match.EvaluateDisplayPartType, match.resultArg.MatchGradeEvaluateGroupId) = (EvaluateDisplayPartType.HomeRun, 1);
        PlayOn(() => Game.Sequence.Sequence.Instance!.AtBatIndex == 1);
        Assert.Equal(("0", ""), (Text("countText"), Text("evaluationText")));
        match.Record.TeamTotalRecordForEvaluateDisplay.HomeRun = 2;
        NeoMatchGadgetController.Reload(ReloadType.All);
        int points = Master.MatchGradeEvaluate.First(row => row.groupId == 1 && row.playType == 1007).coefficient;
        Assert.Equal(("2", $"+{2 * points}"), (Text("countText"), Text("evaluationText")));
    }

    [Fact]
    public void A_league_match_shows_its_task()
    {
        var match = Open(seed: 1);
        match.matchType = MatchCommon.MatchType.LeagueMatch;
        Player.LeagueMatchOpponentListController.Set(new() { leagueMatchVipTopChallengeId = 3 });
        PlayOn(() => Game.Sequence.Sequence.Instance!.InningIndex == 1);
        Assert.Equal("盗塁二つ", Text("challengeText"));
    }

    [Fact]
    public void The_score_against_the_scarecrow_only_rises()
    {
        var match = Open(seed: 1);
        match.matchType = MatchCommon.MatchType.Scarecrow;
        match.resultArg.ScarecrowMatchParam = new() { ScarecrowId = 1, ScarecrowPreBestScores = [9000, 8000, 5000] };
        PlayOn(() => Game.Sequence.Sequence.Instance!.AtBatIndex == 1);
        var score = Scene.Object.InChildren<ScarecrowScoreDisplay>()!;
        Assert.Equal("5,001", Text("targetText"));
        foreach (var (now, shown, done) in new[] { (1500, 1500, false), (1200, 1500, false), (5000, 5000, false), (5001, 5001, true) })
        {
            score.Reload(now);
            host.Seconds(0.1f);
            Assert.Equal((shown, done), (score.ScoreOnDisplay, Scene.Object.Find("completedEffect")!.Active));
        }
        LuaHelper.Script.Run(
            "function GetScarecrow() return { currentEnemyLevel = 3, maxEnemyLevel = 5, currentBattingCount = 2, maxCount = 5, effectInformation = { 'a', 'b', 'Fast' } } end");
        Scene.Object.InChildren<ScarecrowEnemyLevelDisplay>()!.Reload(LuaHelper.GetCurrentScarecrow()!);
        host.Seconds(0.4f);
        host.Seconds(0.4f);
        Assert.Equal(("3", "Fast"), (Text("levelText"), Text("enemyInfo")));
    }
}
