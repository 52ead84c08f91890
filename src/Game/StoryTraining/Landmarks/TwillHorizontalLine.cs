/*
 * Shows how many practices are completed, as a picture and a number, both derived from the model's
 * counter. Refresh redraws them before it punches the board.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI.Landmark;

/// A landmark: a scoreboard that counts completed special practices.
public sealed class TwillHorizontalLine : SuccessLandmarkController
{
    const int MaxLevel = 3;

    [Layout] readonly Image board = null!;
    [Layout] readonly Text countText = null!;

    protected override void ShowNow()
    {
        int passed = Model.Count - 1;       // the counter starts at 1
        // The picture stops at MaxLevel while the text counts on: a counter of 6 gives picture 3
        // and the text 5.
        board.Picture = Picture.Find($"ui/training/landmarks/4-{Math.Clamp(passed, 0, MaxLevel)}");
        countText.Value = $"{passed}";
    }

    protected override IEnumerator Refresh()
    {
        ShowNow();
        yield return board.Rect.PunchScale(new(0.15f), ChangeTime, 1, 0);
    }
}
