using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Updates sheets and combines them without a graphics card. All cores take tiles of the window from it, and each goes through
/// all layers while the tile's pixels are in its cache.
sealed unsafe class Compositor : IDisposable
{
    const int Large = 1 << 16;
    const uint OddBytes = 0x00FF00FF, Opaque = 0xFF000000;

    /// The pixels of a sheet, or a drawing that changes in every frame.
    readonly record struct Layer(SKPixmap? Pixels, SKPicture? Drawing, List<SKRectI> Places, bool Replaces);

    /// A part of a sheet that has to be redrawn.
    readonly record struct Patch(Tiles Sheet, SKPicture Drawing, SKRectI Place);

    readonly List<Layer> layers = [];
    readonly List<Patch> patches = [];
    readonly Action<int> drawTile;
    Tiles? tiles;
    SKPixmap window = null!;
    List<SKRectI> changed = [];
    nint shown;     // the address of the pixels of the tiles

    public Compositor() => drawTile = Draw;

    /// <param name="changed">The parts of the window that will be redrawn.</param>
    public void Begin(List<SKRectI> changed) => (this.changed, IsLarge) = (changed, changed.Sum(BoxSet.Area) >= Large);

    /// So much has changed that sharing the work pays off.
    public bool IsLarge { get; private set; }

    /// Redraws a part of a sheet before the sheets are combined.
    public void Redraw(Tiles sheet, SKPicture drawing, SKRectI place) => patches.Add(new(sheet, drawing, place));

    public void Add(SKSurface sheet, List<SKRectI> places, bool replaces) => layers.Add(new(sheet.PeekPixels(), null, places, replaces));

    public void Add(SKPicture drawing) => layers.Add(new(null, drawing, [], Replaces: false));

    /// Draws everything that was added, within the changed parts of the window.
    public void Show(SKSurface on)
    {
        if (layers.Count == 0 && patches.Count == 0) return;
        using (window = on.PeekPixels())
        {
            if (tiles == null || shown != window.GetPixels())
            {
                tiles?.Dispose();
                (tiles, shown) = (new(window), window.GetPixels());
            }
            if (IsLarge || patches.Count > 0) SharedWork.Run(tiles.Count, drawTile);
            else for (int i = 0; i < tiles.Count; i++) Draw(i);
        }
        foreach (var layer in layers)
        {
            layer.Pixels?.Dispose();
            layer.Drawing?.Dispose();
        }
        foreach (var patch in patches) patch.Drawing.Dispose();
        layers.Clear();
        patches.Clear();
    }

    void Draw(int number)
    {
        var tile = tiles!.PlaceOf(number);
        foreach (var patch in patches)
            if (SKRectI.Intersect(patch.Place, tile) is { IsEmpty: false } part) patch.Sheet.Draw(number, patch.Drawing, part, anew: true);
        foreach (var layer in layers)
            foreach (var part in changed)
                if (SKRectI.Intersect(part, tile) is not { IsEmpty: false } seen) continue;
                else if (layer.Drawing is { } drawing) tiles.Draw(number, drawing, seen);
                else foreach (var place in layer.Places) Lay(layer, SKRectI.Intersect(place, seen));
    }

    void Lay(in Layer layer, SKRectI box)
    {
        for (int row = box.Top; row < box.Bottom; row++)
        {
            uint* from = At(layer.Pixels!, box.Left, row), to = At(window, box.Left, row);
            if (layer.Replaces) new Span<uint>(from, box.Width).CopyTo(new(to, box.Width));
            else Lay(from, to, box.Width);
        }
    }

    static uint* At(SKPixmap pixels, int x, int y) => (uint*)(pixels.GetPixels() + (nint)y * pixels.RowBytes) + x;

    // Optimized from the first call, because it can't be compiled ahead, and the first frames would take many times as long.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Lay(uint* from, uint* to, int count)
    {
        int i = 0;
        for (; i <= count - Vector256<uint>.Count; i += Vector256<uint>.Count)
        {
            var above = Vector256.Load(from + i);
            if ((above & Vector256.Create(Opaque)) == Vector256.Create(Opaque)) above.Store(to + i);
            else if (above != Vector256<uint>.Zero) (above + Through(above, Vector256.Load(to + i))).Store(to + i);
        }
        for (; i < count; i++) to[i] = from[i] + Through(Vector256.CreateScalar(from[i]), Vector256.CreateScalar(to[i])).ToScalar();
    }

    // The part of the background that the color above lets through. Inlined, because a call for every few pixels would double the
    // time.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<uint> Through(Vector256<uint> above, Vector256<uint> behind)
    {
        var odd = Vector256.Create(OddBytes);
        var share = Vector256.Create(256u) - (above >> 24);
        var shares = (share | share << 16).AsUInt16();
        return (((behind & odd).AsUInt16() * shares).AsUInt32() >> 8 & odd) | ((behind >> 8 & odd).AsUInt16() * shares).AsUInt32() & ~odd;
    }

    public void Dispose() => tiles?.Dispose();
}
