using System.Globalization;
using Quorvin.Engine;

namespace Quorvin.Workbench;

/// Draws in a window of the size that was asked for.
static class SizedHost
{
    public static (float Width, float Height) Window { get; set; } = (Screen.Width, Screen.Height);

    /// Such as 1520x800.
    public static bool IsSize(string text, out (float Width, float Height) size)
    {
        size = default;
        return text.Split('x') is [var width, var height]
            && float.TryParse(width, CultureInfo.InvariantCulture, out size.Width) && float.TryParse(height, CultureInfo.InvariantCulture, out size.Height);
    }

    public static TestHost New()
    {
        var host = new TestHost();
        host.Resize(Window.Width, Window.Height);
        return host;
    }
}
