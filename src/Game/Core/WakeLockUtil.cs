using static SDL.SDL3;

namespace Quorvin;

/// Keeps the screen from going dark while something long runs.
public static class WakeLockUtil
{
    // A drama plays over a match, and something may be fetched meanwhile.
    static readonly PerWorld<int> Running = new(() => 0);

    public static void Acquire()
    {
        if (Running.Value++ == 0) SDL_DisableScreenSaver();
    }

    public static void Release()
    {
        if (--Running.Value == 0) SDL_EnableScreenSaver();
    }
}
