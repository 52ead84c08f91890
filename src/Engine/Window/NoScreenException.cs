namespace Quorvin.Engine;

/// There is nothing to show the game on. The message tells in one line what is missing and how to get it.
public sealed class NoScreenException(string message) : Exception(message)
{
    static string Install => OperatingSystem.IsLinux()
        ? " On Debian and Ubuntu: apt install libgl1 libgl1-mesa-dri libglx-mesa0 libegl1 libxcursor1 libxi6 libxrandr2 libxss1"
        : " A newer graphics driver may help.";

    internal static NoScreenException Display(string reason) => new(OperatingSystem.IsLinux()
        ? $"There is no screen to open a window on ({reason}). Start the game from a desktop or, without one, with xvfb-run (apt install xvfb xauth)."
        : $"There is no screen to open a window on ({reason}).");

    internal static NoScreenException OpenGl(string reason) => new($"OpenGL 3.3 is missing ({reason}).{Install}");
}
