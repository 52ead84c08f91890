namespace Quorvin.SuccessCardGame.UI;

/// A number with its sign, in the color for a gain or loss.
public sealed class SuccessNumericDisplay : Component
{
    [Layout] readonly Text score = null!;

    /// Empty for 0.
    public void SetScore(int value)
    {
        score.Value = value == 0 ? "" : $"{value:+0;-0}";
        score.Color = Theme.Color(value < 0 ? "danger.text" : "grass.700");
    }
}
