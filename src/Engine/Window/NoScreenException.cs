namespace Quorvin.Engine;

/// There is no way to show the game. The message says in one line what is missing and how to get it.
public sealed class NoScreenException : Exception
{
    NoScreenException(string missing, string packages, string otherwise) : base(
        $"{missing}. {(OperatingSystem.IsLinux() ? $"On Debian and Ubuntu: apt install {packages}" : otherwise)}") { }

    internal static NoScreenException Display(string reason) => new(
        $"There is no screen to open a window on ({reason}): start the game from a desktop or with xvfb-run",
        "xvfb xauth libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1",
        "It needs a desktop.");

    internal static NoScreenException OpenGl(string reason) => new(
        $"OpenGL 3.3 is missing ({reason})",
        "libgl1 libgl1-mesa-dri libglx-mesa0 libegl1",
        "A newer graphics driver may help.");
}
