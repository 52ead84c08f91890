/*
 * Shows one of three logos, as each public method hands its own to the shared Show.
 */
namespace Quorvin.Scene.MatchResult;

/// The large word above a result.
public sealed class WinOrLoseComponent : Component
{
    [Layout] readonly SceneObject imageLogoWin = null!, imageLogoLose = null!, imageLogoDraw = null!;

    public void ShowWin() => Show(imageLogoWin);
    public void ShowLose() => Show(imageLogoLose);
    public void ShowDraw() => Show(imageLogoDraw);

    void Show(SceneObject logo)
    {
        // Sets all three, so that a logo from an earlier call disappears.
        foreach (var each in new[] { imageLogoWin, imageLogoLose, imageLogoDraw }) each.Active = each == logo;
    }
}
