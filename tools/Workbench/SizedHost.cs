using Quorvin.Engine;

namespace Quorvin.Workbench;

/// Draws in a window of the size that was asked for, or in several, one after the other.
static class SizedHost
{
    const float SettlingTime = 0.3f;

    public static (float Width, float Height)[] Windows { get; set; } = [(Screen.Width, Screen.Height)];

    /// When everything begins, instead of the first day of a school year.
    public static DateTimeOffset? Start { get; set; }

    public static TestHost New()
    {
        var host = new TestHost();
        host.World.Clock.Start = Start ?? host.World.Clock.Start;
        host.Resize(Windows[0].Width, Windows[0].Height);
        return host;
    }

    /// Of several pictures each has the size of its window in its name.
    public static void SavePictures(this TestHost host, string file)
    {
        if (Windows.Length == 1)
        {
            host.SavePicture(file);
            return;
        }
        foreach (var (width, height) in Windows.Reverse())      // the first is also the one that goes on
        {
            host.Resize(width, height);
            host.Seconds(SettlingTime);
            host.SavePicture(Path.ChangeExtension(file, $"{width}x{height}.png"));
        }
    }
}
