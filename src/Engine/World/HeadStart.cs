using System.Globalization;
using SkiaSharp;

namespace Quorvin.Engine;

/// Does on other cores what the first picture would wait for, while the window opens.
public static class HeadStart
{
    /// <param name="layout">What is shown first.</param>
    public static Task Begin(string layout)
    {
        UnusedFont.Forgo();
        return Task.WhenAll(
            // Skia looks through all fonts of the system before it opens one of ours.
            Task.Run(() => SKFontManager.Default),
            Task.Run(StartUpAttribute.FindHooks),
            Task.Run(GameWindow.DrawIcon),
            Task.Run(() => PreferenceFile.Sum([])),     // loads the system's library for that
            // The first date that is read has the names of all months and days looked up.
            Task.Run(() => DateTime.TryParse("2000/1/1", CultureInfo.InvariantCulture, out _)),
            Task.Run(() => new ShapedText("A", Fonts.Get(TextStyle.Body.Font), 0, tags: false)),
            Task.Run(() => { Draw(Layouts.Find(layout), inactive: false); }));
    }

    /// Has a worker read layouts that will soon be wanted, one after the other, and draw what is on them. Does nothing without a window.
    public static Task Read(params IEnumerable<string> layouts) => !World.Current.Drawn ? Task.CompletedTask : Task.Run(async () =>
    {
        foreach (var layout in layouts) await Draw(Layouts.Find(layout), inactive: true);
    });

    /// Has workers draw the pictures of something that will be shown, in the size that they have in the window.
    /// <param name="inactive">Also those that aren't seen at first.</param>
    /// <returns>Ends when all of them are there, at once without a window.</returns>
    public static Task DrawPictures(SceneObject? of, bool inactive = false) => World.Current.Drawn ? Draw(of, inactive) : Task.CompletedTask;

    static Task Draw(SceneObject? of, bool inactive) =>
        Task.WhenAll((of?.AllInChildren<Visual>(inactive) ?? []).Select(visual => visual.Prepare(visual.Rect.Size)));
}
