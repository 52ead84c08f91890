using static SDL.SDL3;

namespace Quorvin.Engine;

/// Over it, SDL asks a Linux desktop for its colours and to keep the screen on.
static unsafe class SessionBus
{
    const string Address = "DBUS_SESSION_BUS_ADDRESS";

    /// Where there is none, the library behind it would copy this whole process to start one.
    public static void DontStart()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable(Address) != null) return;
        string home = Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "";
        if (!File.Exists(Path.Combine(home, "bus"))) SDL_setenv_unsafe(Address, "disabled:", 0);
    }
}
