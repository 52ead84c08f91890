using System.Collections;

namespace Quorvin.SuccessCardGame.UI.Landmark;

/// A landmark: a snack shelf that must not overflow.
public sealed class CalLimit : SuccessLandmarkController
{
    const int Danger = 2;

    // Indexed by the count. The needle starts at the upper left.
    static readonly int[] MeterCycleRotationAngles = [72, 47, 0, -47];

    [Layout] readonly Image face = null!;
    [Layout] readonly Rect meterCycleRectTransform = null!;
    [Layout] readonly Text countText = null!;

    protected override void ShowNow()
    {
        ShowState(Model.Count);
        meterCycleRectTransform.Rotation = AngleOf(Model.Count);
    }

    protected override IEnumerator Refresh() => Turn(Model.Count);

    // Too many snacks bring homework. The shelf looks full for a moment, and is empty afterwards.
    protected override IEnumerator AddCard(ISuccessPlanningCard card, Action arrived)
    {
        yield return Turn(Model.MaxCount);
        yield return Display.GetAnimator().PlayPenaltyAddCardAnimation(card, arrived);
    }

    IEnumerator Turn(int count)
    {
        ShowState(count);
        yield return meterCycleRectTransform.RotateTo(AngleOf(count), ChangeTime).Ease(Ease.OutBack);
    }

    void ShowState(int count)
    {
        face.Picture = Picture.Find($"ui/training/landmarks/2-{(count < Danger ? "normal" : count == Danger ? "danger" : "over")}");
        countText.Value = $"{count}/{Model.MaxCount}";
    }

    static int AngleOf(int count) => MeterCycleRotationAngles[Math.Clamp(count, 0, MeterCycleRotationAngles.Length - 1)];
}
