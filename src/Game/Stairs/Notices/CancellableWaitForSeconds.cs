namespace Quorvin;

/// A pause that the player can skip.
public sealed class CancellableWaitForSeconds(float seconds) : IWait
{
    double end = World.Current.Time + seconds;

    public bool Done => World.Current.Time >= end;

    public void Cancel() => end = 0;
}
