namespace Quorvin.Scene.MyPage;

/// A home button with the number of things that wait behind it.
public abstract class CountedButton : Component
{
    [Layout] readonly CountPopupBalloon countBalloon = null!;

    protected abstract int Waiting { get; }

    public void UpdateCount() => countBalloon.Count = Waiting;

    public void OnOneClick(Action callback) => Get<Button>().OnOneClick(callback);
}
