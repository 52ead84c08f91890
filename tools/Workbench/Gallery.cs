/*
 * Draws many card pictures into one PNG and prints the average CPU time for each kind. DrawPlayers
 * and DrawTraining create the test host, then choose the pictures and name a kind for each; Draw
 * prepares, times and places them in that order.
 */
using System.Diagnostics;
using System.Globalization;
using Quorvin.Card;
using Quorvin.Engine;
using Quorvin.Model;
using SkiaSharp;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The pictures of all cards on one sheet, with the time and memory that they need.
static class Gallery
{
    const int Columns = 20;

    /// <param name="rarity">The minimum rarity.</param>
    public static void DrawPlayers(string file, int width, CardView view, RarityEnum rarity = RarityEnum.N)
    {
        _ = new TestHost();
        ServerConstants.Read();
        var cards = Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial() && card.Rarity >= rarity).OrderByDescending(card => card.Rarity);
        Draw(file, width, [.. cards.Select(card => ($"{card.Rarity}", CardPictures.Of(card, view: view)))]);
    }

    public static void DrawTraining(string file, int width)
    {
        _ = new TestHost();
        // The kind under which times are averaged is the part of the name before its first
        // underscore.
        Draw(file, width, [.. TrainingPictures.Names.Select(name => (name.Split('_')[0], TrainingPictures.Of(name)))]);
    }

    static void Draw(string file, int width, (string Kind, Picture Picture)[] cards)
    {
        // The first picture sets the proportions of all cells, so the list must not be empty.
        var whole = cards[0].Picture.Size;
        var (size, gap) = (whole * width / whole.X, width / 30f);
        foreach (var (_, picture) in cards) picture.Prepare(size / 2).Wait();        // loads places and pieces in advance
        // Pictures 1.25 times as high as wide get 20 columns, or 10 if there are fewer than 100;
        // narrower ones get more. Rows are rounded up: 41 cards in 20 columns need 40 / 20 + 1 =
        // 3.
        int columns = (int)((cards.Length < 100 ? Columns / 2 : Columns) * size.Y / size.X / 1.25f), rows = (cards.Length - 1) / columns + 1;
        using var sheet = SKSurface.Create(new SKImageInfo((int)(columns * (size.X + gap)), (int)(rows * (size.Y + gap))));
        sheet.Canvas.Clear(new(0xFF22304F));
        var times = new Dictionary<string, List<double>>();
        for (int i = 0; i < cards.Length; i++)
        {
            // This is the time of the whole process, so work on other threads counts too.
            var before = Process.GetCurrentProcess().TotalProcessorTime;
            var (kind, picture) = cards[i];
            var image = picture.Prepare(size).Result;
            if (!times.TryGetValue(kind, out var list)) times[kind] = list = [];
            // Taken before the picture is drawn on the sheet, so that this drawing isn't counted.
            list.Add((Process.GetCurrentProcess().TotalProcessorTime - before).TotalMilliseconds);
            sheet.Canvas.DrawImage(image, SKRect.Create(i % columns * (size.X + gap), i / columns * (size.Y + gap), size.X, size.Y),
                default(SKSamplingOptions));
        }
        foreach (var (kind, list) in times) Console.WriteLine(
            string.Create(CultureInfo.InvariantCulture, $"{kind}: {list.Count} cards, {list.Average():0.0} ms of CPU each"));
        using var png = File.Create(file);
        sheet.Snapshot().Encode(SKEncodedImageFormat.Png, 100).SaveTo(png);
    }
}
