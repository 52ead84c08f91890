using Quorvin.Engine;

namespace Quorvin.Workbench;

/// Draws in a window of the size that was asked for.
static class SizedHost
{
    public static (float Width, float Height) Window { get; set; } = (Screen.Width, Screen.Height);

    public static TestHost New()
    {
        var host = new TestHost();
        host.Resize(Window.Width, Window.Height);
        return host;
    }
}
