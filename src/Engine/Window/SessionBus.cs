using static SDL.SDL3;

namespace Quorvin.Engine;

/// SDL uses the session bus to read the colors of a Linux desktop and to keep the screen on.
static unsafe class SessionBus
{
    const string Address = "DBUS_SESSION_BUS_ADDRESS";

    /// Without a bus, the library would copy this whole process to start one.
    public static void DontStart()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable(Address) != null) return;
        string home = Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "";
        if (!File.Exists(Path.Combine(home, "bus"))) SDL_setenv_unsafe(Address, "disabled:", 0);
    }
}
