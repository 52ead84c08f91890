/*
 * Drives the score on screen. Reload ignores a score that isn't higher, then updates the gain
 * text, the target and the style that fits. ScoreOnDisplay has to change before the style is
 * chosen, because CurrentRankScore reads it.
 */
namespace Quorvin.Match.Game.NeoUi.Scarecrow;

/// The current score, which only rises. Its look changes at certain values.
public sealed class ScarecrowScoreDisplay : Component
{
    const float GainSeconds = 1;

    [Layout] readonly ScarecrowRankScore[] rankScores = null!;
    [Layout] readonly Text scoreDiffText = null!;
    [Layout] readonly ScarecrowTargetScore targetScore = null!;

    IDisposable? gain;

    public int ScoreOnDisplay { get; private set; }

    /// <summary>
    /// Takes the highest limit that the score has reached: with limits 0, 1000 and 5000, a score of
    /// 1200 gets 1000. The list needs a limit of 0 or less for the start.
    /// </summary>
    ScarecrowRankScore CurrentRankScore => rankScores.Where(style => style.RankScoreLimit <= ScoreOnDisplay).MaxBy(style => style.RankScoreLimit)!;

    /// The score to beat; 0 for none.
    static int TargetScore => Context.GameData!.resultArg.ScarecrowMatchParam.GetTargetScore();

    protected override void OnCreated()
    {
        targetScore.SetTargetScore(TargetScore);
        ShowStyle();
    }

    /// <param name="isNew">Animates the score as a new one.</param>
    public void Reload(int currentScore, bool isNew)
    {
        if (currentScore <= ScoreOnDisplay) return;
        // A score that isn't new counts from itself, so no thousand is crossed and nothing is
        // celebrated.
        int before = isNew ? ScoreOnDisplay : currentScore;
        if (isNew) ShowGain(currentScore - before);
        ScoreOnDisplay = currentScore;
        targetScore.ShowBreakOutEffect(before, currentScore);
        ShowStyle();
        bool reached = TargetScore > 0 && currentScore > TargetScore;
        if (TargetScore > 0) targetScore.SetCompleted(reached, celebrate: reached && before <= TargetScore);
        CurrentRankScore.UpdateScore(before, currentScore, reached);
    }

    void ShowGain(int points)
    {
        scoreDiffText.Value = $"+{points:N0}";
        scoreDiffText.Object.Active = true;
        // Cancels the previous timer, which would otherwise hide the new gain too early.
        gain?.Dispose();
        gain = After(GainSeconds, () => scoreDiffText.Object.Active = false);
    }

    void ShowStyle()
    {
        var current = CurrentRankScore;
        foreach (var style in rankScores) style.Object.Active = style == current;
    }
}
