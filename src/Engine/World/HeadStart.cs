using System.Globalization;
using SkiaSharp;

namespace Quorvin.Engine;

/// Prepares what the first picture needs on other cores, while the window opens.
public static class HeadStart
{
    /// <param name="layout">The first layout on the screen.</param>
    public static Task Begin(string layout)
    {
        UnusedFont.Forgo();
        return Task.WhenAll(
            // Skia reads all fonts of the system before it opens one of ours.
            Task.Run(() => SKFontManager.Default),
            Task.Run(StartUpAttribute.FindHooks),
            Task.Run(GameWindow.DrawIcon),
            Task.Run(() => PreferenceFile.Sum([])),     // loads the system's library for this
            // The first date to be parsed loads the names of all months and days.
            Task.Run(() => DateTime.TryParse("2000/1/1", CultureInfo.InvariantCulture, out _)),
            Task.Run(() => new ShapedText("A", Fonts.Get(TextStyle.Body.Font), 0, tags: false)),
            Task.Run(() => { Draw(Layouts.Find(layout), inactive: false); }));
    }

    /// Has a worker read layouts that will soon be needed, one after the other, and draw their pictures. Does nothing without a
    /// window.
    public static Task Read(params IEnumerable<string> layouts) => !World.Current.Drawn ? Task.CompletedTask : Task.Run(async () =>
    {
        foreach (var layout in layouts) await Draw(Layouts.Find(layout), inactive: true);
    });

    /// Has workers draw the pictures of something that will be shown, in the size that they have in the window.
    /// <param name="inactive">Includes those that aren't visible at first.</param>
    /// <returns>Ends when all of them are ready, or at once without a window.</returns>
    public static Task DrawPictures(SceneObject? of, bool inactive = false) => World.Current.Drawn ? Draw(of, inactive) : Task.CompletedTask;

    static Task Draw(SceneObject? of, bool inactive) =>
        Task.WhenAll((of?.AllInChildren<Visual>(inactive) ?? []).Select(visual => visual.Prepare(visual.Rect.Size)));
}
