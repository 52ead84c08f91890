using System.Collections;

namespace Quorvin.SuccessCardGame.UI.Landmark;

/// A landmark: a signpost that asks for a different color every day.
public sealed class HollyCrossroad : SuccessLandmarkController
{
    [Layout] readonly Image signpost = null!;
    [Layout] readonly Text countText = null!;

    protected override void ShowNow()
    {
        signpost.Picture = Picture.Find($"ui/training/landmarks/5-{Model.Count}");
        countText.Value = $"{Model.Count}/{Model.MaxCount}";
    }

    protected override IEnumerator Refresh()
    {
        ShowNow();
        yield return signpost.Rect.PunchScale(new(0.15f), ChangeTime, 1, 0);
    }
}
