/*
 * Compares a window that is drawn on frame after frame with a snapshot made anew of the same
 * world. The window keeps its pixels between frames, so anything the renderer fails to draw again
 * or to wipe out shows as a difference. Twelve shapes move, jump, vanish and rest in turn, as the
 * seed decides.
 */
using System.Numerics;
using SkiaSharp;
namespace Quorvin.Engine;
public sealed class FuzzTmp
{
    [Theory, MemberData(nameof(Seeds))]
    public void Fuzz(int seed, bool back)
    {
        const float Scale = 0.25f;
        var host = new TestHost();
        using var window = new SKBitmap(new SKImageInfo(320, 180));
        // The surface draws straight into the bitmap's memory, so the comparison below reads the
        // window without a copy.
        using var surface = SKSurface.Create(window.Info, window.GetPixels(), window.RowBytes);
        using var renderer = new Renderer(size => SKSurface.Create(new SKImageInfo(size.Width, size.Height)), true);
        if (back) host.Show("""<Shape name="back" fill="gradient.skyBackdrop" />""");
        var random = new Random(seed);
        var things = Enumerable.Range(0, 12).Select(i => host.Show($"""
            <Shape at="{random.Next(1200)},{random.Next(640)}" size="{random.Next(20, 300)}x{random.Next(20, 200)}" radius="0" fill="{(i % 2 == 0 ? "accent.500" : "sky.700")}" component="Group" />
            """)).ToList();
        for (int frame = 0; frame < 3000; frame++)
        {
            // Every 150 or 61 frames the next of four phases begins, shifted by the seed. In 0 and
            // 1 all shapes shake by 4, in 2 single ones jump, and in 3 all rest.
            int phase = (frame + seed * 13) / (seed % 3 == 0 ? 150 : 61) % 4;
            if (phase < 2) foreach (var t in things) t.Rect.Position += new Vector2(frame % 2 == 0 ? 4 : -4, 0);
            if (phase != 3 && random.Next(phase < 2 ? 25 : 7) == 0) { var t = things[random.Next(things.Count)]; t.Active = !t.Active; }
            if (phase == 2 && random.Next(3) == 0) things[random.Next(things.Count)].Rect.Position += new Vector2(random.Next(-90, 90), random.Next(-60, 60));
            // Even seeds leave out about one drawing in five while the world goes on, so the next
            // drawing must make up for several frames.
            bool skip = random.Next(5) == 0 && seed % 2 == 0;
            host.World.Step(1 / 60f, () => { if (!skip) renderer.Draw(surface.Canvas, new(320, 180), SKMatrix.CreateScale(Scale, Scale), host.World); });
            if (skip || frame % 3 != 0) continue;
            using var anew = Renderer.Snapshot(host.World, Scale);
            using var pixels = anew.PeekPixels();
            ReadOnlySpan<byte> a = pixels.GetPixelSpan(), b = window.GetPixelSpan();
            int off = 0;
            // Adds up the differences of three of the four bytes of a pixel. Slight ones of up to
            // 90 are passed over, and fewer than 30 of the 57600 pixels may differ by more.
            for (int i = 0; i < a.Length; i += 4) if (Math.Abs(a[i] - b[i]) + Math.Abs(a[i + 1] - b[i + 1]) + Math.Abs(a[i + 2] - b[i + 2]) > 90) off++;
            Assert.True(off < 30, $"seed {seed} frame {frame}: {off}");
        }
    }
    public static IEnumerable<object[]> Seeds => from s in Enumerable.Range(1, 24) from b in new[] { true, false } select new object[] { s, b };
}
