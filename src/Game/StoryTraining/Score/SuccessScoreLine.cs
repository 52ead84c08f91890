namespace Quorvin.SuccessCardGame.UI;

/// One of the three strengths of a run: the current value, and the gain from the selected cards.
public sealed class SuccessScoreLine : Component
{
    [Layout] readonly Text score = null!;
    [Layout] readonly SuccessNumericDisplay addScore = null!;
    [Layout] readonly SceneObject lit = null!, plusEffect = null!, minusEffect = null!;

    int shown;

    public void SetPrediction(int points)
    {
        addScore.SetScore(points);
        lit.Active = points != 0;
    }

    public void SetImmediate(int points)
    {
        score.Object.KillTweens();
        score.Value = $"{shown = points:N0}";
        SetPrediction(0);
        ResetEffect();
    }

    /// Counts up or down.
    /// <returns>False when there is no change.</returns>
    public bool CountTo(int points, float seconds)
    {
        if (points == shown) return false;
        SetPrediction(points - shown);
        (plusEffect.Active, minusEffect.Active) = (points > shown, points < shown);
        int from = shown;
        shown = points;
        Tweens.Number(from, points, seconds, value => score.Value = $"{MathF.Round(value):N0}", score).Then(() => SetPrediction(0));
        addScore.Rect.PunchScale(new(0.3f), seconds, 1, 0);
        return true;
    }

    public void ResetEffect() => plusEffect.Active = minusEffect.Active = false;
}
