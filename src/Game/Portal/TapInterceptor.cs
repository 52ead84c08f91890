namespace Quorvin.Scene;

/// Covers the whole screen for a moment after a tap, so that a second tap has no effect.
public sealed class TapInterceptor : Component
{
    const float LifetimePerUnitSecond = 0.25f;

    [Layout] readonly SceneObject buttonFullScreen = null!;

    IDisposable? observer;

    public void Activate()
    {
        if (observer != null) return;
        buttonFullScreen.Active = true;
        observer = After(LifetimePerUnitSecond, () =>
        {
            Stop();
            buttonFullScreen.Active = false;
        });
    }

    public void Stop()
    {
        observer?.Dispose();
        observer = null;
    }
}
