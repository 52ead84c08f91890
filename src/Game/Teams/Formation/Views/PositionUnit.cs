namespace Quorvin.Scene.OrderFormation.UI;

/// An empty place of the line-up.
public sealed class PositionUnit : Component
{
    [Layout] readonly SceneObject plus = null!, lockIcon = null!, selectedFrame = null!, gainPlate = null!;
    [Layout] readonly PositionMark positionMark = null!;
    [Layout] readonly Text gainText = null!;

    /// The place in the line-up; each view uses one of these.
    [Layout] public Position.Index CorrespondPosition { get; private set; } = Position.Index.Bench;
    [Layout] public int CorrespondBattingOrder { get; private set; }
    [Layout] public Position.PitcherTurn CorrespondPitcherTurn { get; private set; }

    public bool Unlocked { get; private set; } = true;

    /// Not raised while it is locked.
    public Action? OnClick { get; set; }

    protected override void OnCreated()
    {
        positionMark.Object.Active = CorrespondPosition != Position.Index.Bench;
        positionMark.Position = CorrespondPosition;
        Get<Button>().OnOneClick(() =>
        {
            if (Unlocked) OnClick?.Invoke();
            else OkCancelDialog.OpenSimpleDialog(Localize.I.Get("BenchExtensionTitle"), Localize.I.Get("BenchExtensionBody"));
        });
    }

    public void Init(bool unlocked)
    {
        Unlocked = unlocked;
        (plus.Active, lockIcon.Active) = (unlocked, !unlocked);
        SetSelected(false);
    }

    /// How much the team would gain with a girl here. Null hides it.
    public void ShowGain(int? gain)
    {
        gainPlate.Active = gain != null;
        gainText.Value = OrderCharacterIcon.TextOf(gain ?? 0);
    }

    public void SetSelected(bool on) => selectedFrame.Active = on;
}
