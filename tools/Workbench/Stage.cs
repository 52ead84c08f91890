using System.Globalization;
using Quorvin.Engine;
using Quorvin.GUI;

namespace Quorvin.Workbench;

/// Creates a layout by its name.
static class Stage
{
    /// Ten pictures for each second after the last tap. Matches don't wait for orders.
    public static void Film(string name, string folder, float seconds, string[] taps)
    {
        var host = Play(name, taps[..^1], playsItself: true);
        Directory.CreateDirectory(folder);
        host.Tap(taps[^1]);
        for (int i = 0; i < seconds * 10; i++)
        {
            host.SavePicture(Path.Combine(folder, $"{i:D3}.png"), 0.5f);
            host.Step(6);
        }
    }

    public static void Draw(string name, string file, string[] taps) => Play(name, taps).SavePictures(file);

    static TestHost Play(string name, string[] taps, bool playsItself = false)
    {
        var host = SizedHost.New();
        Open(name, playsItself);
        host.Seconds(IsNumber(taps.FirstOrDefault(), out _) ? 1 : Math.Max(1, Exhibits.SecondsOf(name)));
        foreach (var tap in taps)
        {
            if (tap.EndsWith(".png")) host.SavePictures(tap);
            else if (IsNumber(tap, out float seconds)) host.Seconds(seconds);
            else
            {
                if (!host.Shows(tap)) throw new FileNotFoundException($"there is no button '{tap}' here, but {string.Join(", ", host.Buttons)}");
                host.Tap(tap);
                host.Seconds(1);
            }
        }
        return host;
    }

    static bool IsNumber(string? tap, out float seconds) => float.TryParse(tap, CultureInfo.InvariantCulture, out seconds);

    /// Opens a screen as it is; anything else in the middle of an empty one. Stories can play automatically, and matches without stops.
    public static void Open(string name, bool playsItself = false)
    {
        // Only screens start the game, which would set the language.
        if (CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "en") Localize.I.SetLanguage("English");
        if (name.StartsWith("Drama/"))
        {
            Dramas.Open(name["Drama/".Length..], new() { IsInProcess = playsItself });
            return;
        }
        if (Exhibits.Open(name, playsItself)) return;
        if (name.StartsWith("Scene/"))
        {
            World.Current.Start(name["Scene/".Length..]);
            return;
        }
        var canvas = Layouts.Parse("""<Canvas><Shape fill="gradient.skyBackdrop" target="false" fillsWindow="true" /></Canvas>""").Copy();
        var shown = Layouts.Get(name).Copy(canvas);
        if (shown.Rect.AnchorMin == shown.Rect.AnchorMax) shown.Rect.ScreenPosition = Screen.Size / 2;
    }
}
