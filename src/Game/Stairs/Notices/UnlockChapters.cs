using System.Collections;

namespace Quorvin.Scene.Stair;

/// Announces the chapters that have opened since the last time.
/// <param name="onItemClicked">The player wants to go to one of them.</param>
public sealed class UnlockChapters(Context context, float delay, Action<uint> onItemClicked) : IOperatable
{
    public IEnumerator Play()
    {
        _ = (context, delay, onItemClicked);
        yield break;
    }
}
