namespace Quorvin.Scene.OrderFormation.UI;

/// Compares the girl in a place with a candidate, including the effect on the team.
public sealed class ReplaceCompareView : Component, IOrderFormationView
{
    public enum ViewSide { Left, Right }

    /// Seconds until it makes room for the field below, when a girl is dragged back there.
    const float Patience = 0.25f;

    bool reloadDelay;
    float idle;

    [Layout] readonly ReplaceCompareCharacterDisplay beforeCharacterDisplay = null!, afterCharacterDisplay = null!;
    [Layout] readonly ReplaceCompareTeamEvaluationDisplay teamEvaluationDisplay = null!;
    [Layout] readonly PositionMark positionLabel = null!;
    [Layout] readonly Button closeButton = null!;

    public ViewSide CurrentViewSide { get; private set; }

    ViewMovingController MovingController => field ??= Get<ViewMovingController>()!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    protected override void OnDisabled() => reloadDelay = false;

    protected override void OnFrame()
    {
        if (reloadDelay) Show();
        idle = DragDropUnit.UnitInDrag is { ComesFromOrder: true } && this.Draft.ReplaceAfter == null ? idle + World.Delta : 0;
        if (idle > Patience) Exit();
    }

    public void Enter()
    {
        CurrentViewSide = DragDropUnit.UnitInDrag is { } dragged ? dragged.ComesFromOrder ? ViewSide.Right : ViewSide.Left
            : this.Draft.ReplaceBefore == null && this.Draft.ReplaceAfter != null ? ViewSide.Left : ViewSide.Right;
        MovingController.Enter();
        Reload();
    }

    public void Exit() => MovingController.Exit();

    /// Runs once in the next frame, no matter how many times it is called.
    public void Reload() => reloadDelay = Running;

    void Close()
    {
        this.Draft.ReplaceAfter = null;
        Exit();
    }

    void Show()
    {
        reloadDelay = false;
        beforeCharacterDisplay.Reload();
        afterCharacterDisplay.Reload();
        teamEvaluationDisplay.Reload();
        positionLabel.Object.Active = this.Draft.ReplaceBefore != null;
        positionLabel.Position = this.Draft.ReplacePosition;
    }
}
