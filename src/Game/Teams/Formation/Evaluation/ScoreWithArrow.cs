using SkiaSharp;

namespace Quorvin.Scene.OrderFormation.UI;

/// A number that tells whether it has risen or fallen.
public sealed class ScoreWithArrow : Component
{
    [Layout] readonly Text score = null!;
    [Layout] readonly string unit = "";
    [Layout] readonly SceneObject upArrow = null!, downArrow = null!;
    [Layout] readonly SKColor normal = Theme.Colour("ink.text"), risen = Theme.Colour("accent.700"), fallen = Theme.Colour("info.text");

    public int CurrentScoreOnDisplay { get; private set; }

    public void Set(int score, bool? up)
    {
        this.score.Value = $"{score}{unit}";
        this.score.Colour = up switch { true => risen, false => fallen, null => normal };
        (upArrow.Active, downArrow.Active) = (up == true, up == false);
        CurrentScoreOnDisplay = score;
    }

    public void Set(int before, int after) => Set(after, before == after ? null : before < after);
}
