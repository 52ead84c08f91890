namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

/// The score of both schools. It counts up run by run.
public sealed class ScoreController : StageSetAnimationController
{
    [Layout] readonly Text playerScoreText = null!, opponentScoreText = null!;
    [Layout] readonly Text? playerSchool, opponentSchool, inningNumber, news;
    [Layout] readonly SceneObject? newsPlate;

    /// The order that the player gave.
    [Layout] readonly OrderPlate? order;

    /// The text styles for a side that scores here, and for one that doesn't.
    [Layout] readonly TextStyle pointGetFont = TextStyle.Body, defaultFont = TextStyle.Body;

    [Layout] readonly SceneObject? own, rival;

    /// As on the scoreboard. If false, the player's school stays first as in the layout, so that each plate is below its own
    /// girl.
    [Layout] readonly bool visitorsFirst = true;

    StageScore displayScore, targetScore;

    /// It is a part of another scene and removed with it.
    public bool KeepSelfAfterPlay { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!visitorsFirst || Context.GameData is not { isBatFirst: false }) return;
        Swap(own?.Rect, rival?.Rect);
        Swap(playerScoreText.Rect, opponentScoreText.Rect);
        Swap(playerSchool?.Rect, opponentSchool?.Rect);
        if (playerSchool != null && opponentSchool != null) (playerSchool.Align, opponentSchool.Align) = (opponentSchool.Align, playerSchool.Align);
    }

    static void Swap(Rect? one, Rect? other)
    {
        if (one != null && other != null) (one.Position, other.Position) = (other.Position, one.Position);
    }

    public void SetScore(StageScore before, StageScore after)
    {
        (displayScore, targetScore) = (before, after);
        Write();
        playerScoreText.Style = before.PlayerScore < after.PlayerScore ? pointGetFont : defaultFont;
        opponentScoreText.Style = before.OpponentScore < after.OpponentScore ? pointGetFont : defaultFont;
    }

    public void SetSchoolName(string player, string opponent)
    {
        playerSchool?.Value = player;
        opponentSchool?.Value = opponent;
    }

    /// Shows what brought the run, and what it means for the match.
    public void SetNews(string words, bool isOwn)
    {
        news?.Value = words;
        newsPlate?.Active = words != "";
        news?.Color = Theme.Color(isOwn ? "ink.textAccentOnDark" : "white");
    }

    public void SetInningNumber(int inning, bool top) =>
        inningNumber?.Value = Localize.I.Format(top ? "MatchCutinInningTop" : "MatchCutinInningBottom", inning);

    // Called by animations, once for each run.
    public void IncrementPlayerScore() => Write(displayScore with { PlayerScore = displayScore.PlayerScore + 1 });
    public void IncrementOpponentScore() => Write(displayScore with { OpponentScore = displayScore.OpponentScore + 1 });

    public override IEnumerator Play()
    {
        Object.Active = true;
        if (order != null)
        {
            Context.Displays.HitBall?.Clear();      // they mustn't be shown at the same time
            Context.Displays.OrderVerdict?.JoinScore(order);
        }
        yield return CountUp(score => score.PlayerScore, "PlayerScores");
        yield return CountUp(score => score.OpponentScore, "OpponentScores");
        Write(targetScore);
        SetTrigger("Counted");
        if (!KeepSelfAfterPlay) yield return base.Play();
    }

    IEnumerator CountUp(Func<StageScore, int> side, string trigger)
    {
        for (int runs = side(displayScore); runs < side(targetScore); runs++)
        {
            yield return Reach("Ready");
            SetTrigger(trigger);
            yield return Reach(() => side(displayScore) > runs, $"{runs + 1} runs");
        }
    }

    void Write(StageScore score)
    {
        if (score != displayScore) Context.Sequence?.Scorekeeper.ShowRuns();        // the scoreboards are visible, too
        displayScore = score;
        Write();
    }

    void Write() => (playerScoreText.Value, opponentScoreText.Value) = ($"{displayScore.PlayerScore}", $"{displayScore.OpponentScore}");
}
