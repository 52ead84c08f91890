namespace Quorvin.Scene.OrderFormation.UI;

/// A place of the line-up, as it looks while nobody is there.
public sealed class PositionUnit : Component
{
    [Layout] readonly SceneObject plus = null!, lockIcon = null!, selectedFrame = null!, gainPlate = null!;
    [Layout] readonly PositionMark positionMark = null!;
    [Layout] readonly Text gainText = null!;

    /// What it stands for; a view uses one of them.
    [Layout] public Position.Index CorrespondPosition { get; private set; } = Position.Index.Bench;
    [Layout] public int CorrespondBattingOrder { get; private set; }
    [Layout] public Position.PitcherTurn CorrespondPitcherTurn { get; private set; }

    public bool Unlocked { get; private set; } = true;

    /// Only when it is not locked.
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

    /// What the team would get out of somebody here. Null says nothing.
    public void ShowGain(int? gain)
    {
        gainPlate.Active = gain != null;
        gainText.Value = OrderCharacterIcon.TextOf(gain ?? 0);
    }

    public void SetSelected(bool on) => selectedFrame.Active = on;
}
