namespace Quorvin.SuccessCardGame.UI;

/// Points that are gained or lost, on small plates. Kinds with 0 are hidden.
public sealed class CardScoreAnimationController : SuccessCardAnimationController
{
    [Layout] readonly SuccessNumericDisplay power = null!, speed = null!, technique = null!;

    public void SetAllScoreTextsToSameValue(SuccessCardScore score)
    {
        Show(power, score.Power);
        Show(speed, score.Speed);
        Show(technique, score.Technique);
    }

    static void Show(SuccessNumericDisplay plate, int points)
    {
        plate.Object.Active = points != 0;
        plate.SetScore(points);
    }
}
