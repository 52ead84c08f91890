using static SDL.SDL3;

namespace Quorvin;

/// Keeps the screen from going dark while something long runs.
public static class WakeLockUtil
{
    public static void Acquire() => SDL_DisableScreenSaver();
    public static void Release() => SDL_EnableScreenSaver();
}
