using System.Diagnostics;
using System.Globalization;
using Quorvin.Card;
using Quorvin.Engine;
using Quorvin.Model;
using SkiaSharp;

namespace Quorvin.Workbench;

/// The pictures of all players' cards on one sheet, and what they cost.
static class Gallery
{
    const int Columns = 20;

    public static void Draw(string file, int width, CardView view)
    {
        _ = new TestHost();
        CardSheet.ReadConstants();
        var cards = Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial()).OrderByDescending(card => card.Rarity).ToArray();
        var pictures = Array.ConvertAll(cards, card => CardPictures.Of(card, view: view));
        var (size, gap) = (pictures[0].Size * width / pictures[0].Size.X, width / 30f);
        foreach (var picture in pictures) picture.Prepare(size / 2).Wait();        // places and pieces are read once
        int columns = (int)(Columns * size.Y / size.X / 1.25f), rows = (cards.Length - 1) / columns + 1;
        using var sheet = SKSurface.Create(new SKImageInfo((int)(columns * (size.X + gap)), (int)(rows * (size.Y + gap))));
        sheet.Canvas.Clear(new(0xFF22304F));
        var times = new Dictionary<RarityEnum, List<double>>();
        for (int i = 0; i < cards.Length; i++)
        {
            var before = Process.GetCurrentProcess().TotalProcessorTime;
            var image = pictures[i].Prepare(size).Result;
            if (!times.TryGetValue(cards[i].Rarity, out var list)) times[cards[i].Rarity] = list = [];
            list.Add((Process.GetCurrentProcess().TotalProcessorTime - before).TotalMilliseconds);
            sheet.Canvas.DrawImage(image, SKRect.Create(i % columns * (size.X + gap), i / columns * (size.Y + gap), size.X, size.Y), default(SKSamplingOptions));
        }
        foreach (var (rarity, list) in times) Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{rarity}: {list.Count} cards, {list.Average():0.0} ms of CPU each"));
        using var png = File.Create(file);
        sheet.Snapshot().Encode(SKEncodedImageFormat.Png, 100).SaveTo(png);
    }
}
