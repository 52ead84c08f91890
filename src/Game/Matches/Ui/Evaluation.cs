/*
 * Shows one bonus as a popup that EvaluationCreation copies and starts with Create. OnFrame then
 * moves it until IsEnd, when its creator adds Point to the total and destroys it.
 */
namespace Quorvin.Match.Game.Ui;

using PlayType = Quorvin.Match.MatchCommon.PlayType;

/// A bonus that rises, fades and shrinks. It moves by frames, faster with the speed of the match.
public sealed class Evaluation : Component
{
    const float FadeStep = 0.02f, ShrinkStep = 0.1f;

    [Layout] readonly Group canvasGroup = null!;
    [Layout] readonly Text result = null!, plus = null!, minus = null!;
    [Layout] readonly float moveDistance, holdScaleDistance, smallestScale;

    EvaluationCreation creation = null!;
    float risen;

    /// In tenths of a percent.
    public int Point { get; private set; }
    public bool IsEnd { get; private set; }

    /// False for plays that are rewarded without a word.
    public bool Create(PlayType playType, EvaluationCreation creation)
    {
        // OnFrame needs creation, so a refused popup mustn't live until its next frame; the
        // creator destroys it at once.
        if (playType is not (PlayType.Enemy or PlayType.Character)) return false;
        this.creation = creation;
        var match = Context.GameData!.resultArg;
        Point = playType == PlayType.Enemy ? match.Result?.enemyGradeBonus ?? 0 : match.Mode.ScoreBonus(match);
        result.Value = Localize.I.Get($"MatchEvaluation{playType}");
        (plus.Object.Active, minus.Object.Active) = (Point >= 0, Point < 0);
        plus.Value = minus.Value = MatchCommon.GetPercentString(Point);
        return true;
    }

    protected override void OnFrame()
    {
        if (creation.IsStop || IsEnd) return;
        // At least 1, so a slider at 0 still moves it. At step 1 the alpha falls by 0.02 a frame,
        // from 1 to 0 in 50 frames.
        float step = Math.Max(creation.SliderValue, 1);
        Rect.Position += new System.Numerics.Vector2(0, step);
        canvasGroup.Alpha -= step * FadeStep;
        // Shrinking waits until it has risen past holdScaleDistance, and stops at smallestScale.
        if (risen > holdScaleDistance) canvasGroup.Rect.Scale = new(Math.Max(smallestScale, canvasGroup.Rect.Scale.X - ShrinkStep * step));
        risen += step;
        IsEnd = risen >= moveDistance;
    }
}
