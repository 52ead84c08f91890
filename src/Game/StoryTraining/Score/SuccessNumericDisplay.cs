namespace Quorvin.SuccessCardGame.UI;

/// A number with its sign, in the colour of gain or loss.
public sealed class SuccessNumericDisplay : Component
{
    [Layout] readonly Text score = null!;

    /// Nothing is written for 0.
    public void SetScore(int value)
    {
        score.Value = value == 0 ? "" : $"{value:+0;-0}";
        score.Colour = Theme.Colour(value < 0 ? "danger.text" : "grass.700");
    }
}
