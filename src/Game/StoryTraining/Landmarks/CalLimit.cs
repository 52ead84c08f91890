using System.Collections;

namespace Quorvin.SuccessCardGame.UI.Landmark;

/// A snack shelf that may not run over.
public sealed class CalLimit : SuccessLandmarkController
{
    const int Danger = 2;

    // By the count; the needle leads up from the left.
    static readonly int[] MeterCycleRotationAngles = [72, 47, 0, -47];

    [Layout] readonly Image face = null!;
    [Layout] readonly Rect meterCycleRectTransform = null!;
    [Layout] readonly Text countText = null!;

    int Count => Math.Clamp(Model.Count, 0, MeterCycleRotationAngles.Length - 1);

    protected override void ShowNow()
    {
        ShowState();
        meterCycleRectTransform.Rotation = MeterCycleRotationAngles[Count];
    }

    protected override IEnumerator Refresh()
    {
        ShowState();
        yield return meterCycleRectTransform.RotateTo(MeterCycleRotationAngles[Count], ChangeTime).Ease(Ease.OutBack);
    }

    // More snacks are homework, not a present.
    protected override IEnumerator AddCard(ISuccessPlanningCard card, Action arrived) => Display.GetAnimator().PlayPenaltyAddCardAnimation(card, arrived);

    void ShowState()
    {
        face.Picture = Picture.Find($"ui/training/landmarks/2-{(Count < Danger ? "normal" : Count == Danger ? "danger" : "over")}");
        countText.Value = $"{Model.Count}/{Model.MaxCount}";
    }
}
