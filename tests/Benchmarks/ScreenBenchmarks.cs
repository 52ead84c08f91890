/*
 * Measures the copying of a layout and the composing of a figure. The figure is drawn by a new
 * studio in one benchmark and by a long-lived one in the other, which shows what reuse saves.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Quorvin.Characters;
using Quorvin.Engine;
using SkiaSharp;

/// Goals: a layout of 100 objects copied in 2 ms; a standing figure drawn by a worker in 8 ms, and reused in 10 µs.
[MemoryDiagnoser]
public class ScreenBenchmarks
{
    static readonly Shot Somebody = new("c02") { Outfit = "school", Pose = "cheer" };

    static readonly Vector2 Size = new(570, 760);

    CharacterKit kit = null!;
    CharacterStudio studio = null!;
    SceneObject canvas = null!, layout = null!;

    [GlobalSetup]
    public void Open()
    {
        canvas = new TestHost().Show("<Canvas />");
        Log.Write = (_, _) => { };
        layout = Layouts.Parse($"<Object>{string.Concat(Enumerable.Repeat("""<Button use="Common/PrimaryButton" />""", 25))}</Object>");
        kit = new(ContentFiles.Open);
        studio = new(() => kit);
        // Draws the figure once beforehand, so that FigureAgain measures only reuse.
        FigureAgain();
    }

    /// <summary>
    /// Destroying each copy at once keeps the canvas from growing between runs; the measured time
    /// includes it.
    /// </summary>
    [Benchmark]
    public void CopyLayout() => layout.Copy(canvas).DestroyNow();

    /// <summary>
    /// The studio is new but the kit is shared, so opening the kit isn't measured again.
    /// </summary>
    [Benchmark]
    public SKImage FirstFigure() => Compose(new(() => kit));

    [Benchmark]
    public SKImage FigureAgain() => Compose(studio);

    static SKImage Compose(CharacterStudio studio) => studio.Picture(Somebody).Prepare(Size).GetAwaiter().GetResult();
}
