using static SDL.SDL3;

namespace Quorvin;

/// Prevents the screen from turning off during long scenes.
public static class WakeLockUtil
{
    // Counts the users, because a drama can play over a match while a download runs.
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
