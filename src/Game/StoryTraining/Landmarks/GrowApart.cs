/*
 * Shows the model's count as a percentage in a bar, a text and bunches of cranes. ShowNow sets
 * them at once, while Refresh counts from the value still held by the bar to the new one.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI.Landmark;

/// A landmark: a string of paper cranes that grows with every practice.
public sealed class GrowApart : SuccessLandmarkController
{
    // The percentage from which each bunch is shown.
    static readonly int[] Bunches = [1, 35, 70, 100];

    [Layout] readonly SceneObject[] cranes = [];
    [Layout] readonly Gauge progressBar = null!;
    [Layout] readonly Text countText = null!;

    /// <summary>
    /// Integer division rounds down, so 2 of 3 gives 66, and 100 appears only once the maximum is
    /// reached.
    /// </summary>
    int Percent => Model.MaxCount == 0 ? 0 : 100 * Model.Count / Model.MaxCount;

    protected override void ShowNow()
    {
        ShowCount(Percent);
        progressBar.Value = Percent / 100f;
    }

    protected override IEnumerator Refresh()
    {
        // The bar still holds the old value here, so a loss must be detected before the tween
        // changes it.
        countText.Color = Theme.Color(Percent / 100f < progressBar.Value ? "danger.text" : "ink.text");
        yield return Tweens.Number(progressBar.Value * 100, Percent, ChangeTime, percent =>
        {
            progressBar.Value = percent / 100;
            ShowCount((int)MathF.Round(percent));
        }, progressBar);
        countText.Color = Theme.Color("ink.text");
    }

    void ShowCount(int percent)
    {
        countText.Value = $"{percent}%";
        // At 70 percent the first three bunches are visible, at 0 none. Bunches needs an entry for
        // each crane in the layout.
        for (int i = 0; i < cranes.Length; i++) cranes[i].Active = percent >= Bunches[i];
    }
}
