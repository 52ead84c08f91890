namespace Quorvin.Scene.MyPage;

/// The team's rank on the home screen, with a balloon when there are new rewards.
public sealed class TeamEvaluationButton : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject balloon = null!;

    protected override void OnCreated() => SetBalloonActive(false);

    public void SetBalloonActive(bool active) => balloon.Active = active;

    public void OnOneClick(Action? callback) => button.OnOneClick(callback);
}
