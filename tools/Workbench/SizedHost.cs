using Quorvin.Engine;

namespace Quorvin.Workbench;

/// Draws in a window of the requested size, or in several, one after another.
static class SizedHost
{
    const float SettlingTime = 0.3f;

    public static (float Width, float Height)[] Windows { get; set; } = [(Screen.Width, Screen.Height)];

    /// The time at which everything starts, instead of the first day of a school year.
    public static DateTimeOffset? Start { get; set; }

    public static TestHost New()
    {
        var host = new TestHost();
        host.World.Clock.Start = Start ?? host.World.Clock.Start;
        host.Resize(Windows[0].Width, Windows[0].Height);
        return host;
    }

    /// With several pictures, the size of the window is added to each name.
    public static void SavePictures(this TestHost host, string file)
    {
        if (Windows.Length == 1)
        {
            host.SavePicture(file);
            return;
        }
        foreach (var (width, height) in Windows.Reverse())      // the first size is drawn last, because it is also used afterwards
        {
            host.Resize(width, height);
            host.Seconds(SettlingTime);
            host.SavePicture(Path.ChangeExtension(file, $"{width}x{height}.png"));
        }
    }
}
