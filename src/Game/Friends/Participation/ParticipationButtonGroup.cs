namespace Quorvin.Scene.Participation;

/// The buttons of an away practice: send her, welcome her back, see what she has learned.
public sealed class ParticipationButtonGroup : Component
{
    [Layout] readonly Button dispatchButton = null!, finishButton = null!, nextButton = null!;

    public Button DispatchButton => dispatchButton;
    public Button FinishButton => finishButton;
    public Button NextButton => nextButton;

    public Action? DispatchButtonAction { get; set; }
    public Action? FinishButtonAction { get; set; }
    public Action? NextButtonAction { get; set; }

    protected override void OnCreated()
    {
        dispatchButton.OnOneClick(() => DispatchButtonAction?.Invoke());
        finishButton.OnOneClick(() => FinishButtonAction?.Invoke());
        nextButton.OnOneClick(() => NextButtonAction?.Invoke());
    }
}
