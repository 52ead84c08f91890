/*
 * Fills the top of the result page: first win, defeat or draw, then the condition frame, then
 * everything that needs the inning scores. Show does this in one pass and stops early when there
 * are no inning scores. FeatOf picks the word for a special win, with a walk-off ahead of a
 * comeback.
 */
using Quorvin.Dialog.MatchIndividualRecord;
using Quorvin.Match;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene.MatchResult;

/// Shows who has won, and the scoreboard.
public sealed class ResultHeader : Component
{
    [Layout] readonly WinOrLoseComponent winOrLose = null!;
    [Layout] readonly SchoolNameComponent schoolName = null!;
    [Layout] readonly ScoreComponent score = null!;
    [Layout] readonly ScoreBoardController scoreBoard = null!;
    [Layout] readonly StateFrame condition = null!;
    [Layout] readonly Text feat = null!, called = null!;

    public void Show(MatchResultScene.Argument match)
    {
        Log.Info($"Result {(match.IsVictory ? "Win" : match.IsDefeat ? "Defeat" : "Draw")}");
        if (match.IsVictory) winOrLose.ShowWin();
        else if (match.IsDefeat) winOrLose.ShowLose();
        else winOrLose.ShowDraw();
        var stage = Master.OrivelleStairsGameStage.Get((int)match.MainMatchParam.StageId);
        if (match.VictoryConditionState is { } state)
        {
            condition.Show(new()
            {
                conditionType = match.VictoryConditionType,
                displayType = Common.DisplayType.Clear,
                description = stage?.WinCondition?.winConditionHint ?? "",
                conditionState = state,
                isVictoryPerMatch = match.IsVictoryPerMatch,
            });
        }
        // Has to follow the block above, because it reads whether the frame is already visible and
        // shows the stage's step only if it isn't.
        if (stage != null && !condition.Object.Active && match is { IsVictory: true, Result.firstWinRewards.Count: > 0 }) condition.ShowStep(stage);
        if (match.InningScores is not { } scores) return;
        // Needs the lists of both halves. If either is missing, the match doesn't count as called.
        bool isCalled = scores is { top: { } top, bottom: { } bottom } && MatchCommon.IsCalledGame(top.Count, top.Sum(), bottom.Sum());
        called.Object.Active = isCalled;
        if (isCalled) called.Value = Localize.I.Format("MatchFieldCalledGame", scores.top!.Count);
        // A called game shows its own text, so at most one of called and feat is visible.
        string? key = match.IsVictory && !isCalled ? FeatOf(scores) : null;
        feat.Object.Active = key != null;
        if (key != null) feat.Key = key;
        scoreBoard.SetScore(scores);
        schoolName.ShowSchoolName(Player.User.User?.FullSchoolName ?? "", match.RivalSchoolNameFull);
        // ScoreComponent takes 0 for a win, 1 for a defeat and 2 for a draw, and Bat1St decides
        // which half's runs are the player's.
        score.ShowScore(match.IsVictory ? 0 : match.IsDefeat ? 1 : 2, match.Bat1St, scores);
    }

    /// The text key for what made the win special, in one word.
    static string? FeatOf(MatchInningScore scores) =>
        scores.top?.Count >= MatchCommon.InningMax && MatchCommon.GetMatchGameSetStatus(scores) == MatchCommon.MatchGameSetStatus.WalkOff ? "MatchCutinWalkOff"
        : Match.Context.GameData is { } game && Comeback.Of(game) != null ? "MatchResultComeback" : null;
}
