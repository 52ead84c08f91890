using System.Diagnostics.CodeAnalysis;
using SkiaSharp;

namespace Quorvin.Engine;

/// Shows the draw list on several sheets, one above the other. Things that keep moving get their own sheet, so that nothing
/// behind or in front of them has to be redrawn. Sheets without changes are merged.
sealed class SheetStack(Func<SKSizeI, SKSurface> newSurface, bool software, SKSizeI size, SKMatrix unit) : IDisposable
{
    const int JoinAfter = 30, SplitAfter = 5, WorthASheet = 4;

    readonly List<Sheet> sheets = [];
    int skippedFrames;
    readonly SpareSurfaces spares = new(() => newSurface(size), ahead: software);
    readonly Compositor? compositor = software ? new() : null;
    readonly ItemPainter painter = software ? new(ScratchPixels.Paint) : new((width, height, draw) => Paint(newSurface(new(width, height)), draw));

    static SKImage Paint(SKSurface surface, Action<SKCanvas> draw)
    {
        using (surface)
        {
            surface.Canvas.Clear();
            draw(surface.Canvas);
            return surface.Snapshot();
        }
    }

    /// Puts the frame's list onto the sheets, and adds the areas that differ from the last frame.
    public void Update(List<DrawItem> items, BoxSet changed)
    {
        foreach (var sheet in sheets) sheet.Begin(skippedFrames);
        skippedFrames = 0;
        int at = 0, fresh = FreshFrom(items);
        for (int i = 0; i < items.Count; i++)
        {
            var item = items[i];
            var (home, index) = item.Visual.Place;
            if (i == fresh || i > fresh && !item.Visual.MovesLike(items[i - 1].Visual) && MayPart(items[i - 1], item)) at = Insert(sheets.Count);
            else if (Holds(home) && home.Number >= at && home.Expects(item.Visual, index))
            {
                at = home.Number;
                home.Take(item, index);
                continue;
            }
            else if (i > 0 && item.Visual is { Lively: true, FillsWindow: true } && MayPart(items[i - 1], item)) at = Insert(at + 1);
            sheets[at].Add(item);
        }
        foreach (var sheet in sheets) sheet.End(changed);
    }

    /// Replaces an update if the list hasn't changed since the last frame.
    public void Rest() => skippedFrames++;

    // Another stack may have shown the visual before.
    bool Holds([NotNullWhen(true)] Sheet? sheet) => sheet != null && sheet.Number >= 0 && sheet.Number < sheets.Count && sheets[sheet.Number] == sheet;

    // The index of new content in front of everything else, such as a dialog. It gets its own sheet.
    int FreshFrom(List<DrawItem> items)
    {
        int from = items.Count, fresh = 0;
        for (; from > 0; from--)
            if (!WasThere(items[from - 1].Visual)) fresh++;
            else if (items[from - 1].IsSeen) break;
        return sheets.Count == 0 || from > 0 && fresh >= WorthASheet && MayPart(items[from - 1], items[from]) ? from : items.Count;
    }

    bool WasThere(Visual visual) => Holds(visual.Place.Sheet) && visual.Place.Sheet.Expects(visual, visual.Place.Index);

    /// Whether a sheet may end between these neighbors.
    internal static bool MayPart(in DrawItem back, in DrawItem front) => back.Lens is not { } lens || lens != front.Lens;

    int Insert(int at)
    {
        sheets.Insert(at, new(spares.Take(), size, unit, painter));
        Count();
        return at;
    }

    void Count()
    {
        for (int i = 0; i < sheets.Count; i++) sheets[i].Number = i;
    }

    /// <param name="changed">The areas to which the canvas is clipped.</param>
    public void Draw(SKCanvas screen, List<SKRectI> changed)
    {
        screen.Save();
        screen.ResetMatrix();
        if (sheets is not [{ FillsWindow: true }, ..]) screen.Clear(SKColors.Black);
        compositor?.Begin(changed);
        foreach (var sheet in sheets) sheet.Draw(screen, compositor);
        compositor?.Show(screen.Surface!);
        screen.Restore();
    }

    /// Splits and merges the sheets after a frame, one step at a time, so that it never takes long.
    public void Tidy()
    {
        for (int i = 0; i < sheets.Count; i++)
            if (sheets[i].Count == 0)
            {
                Remove(i);
                return;
            }
            else if (sheets[i].Hindered || sheets[i].BurdenedFrames >= SplitAfter)
            {
                Split(i);
                return;
            }
            else if (i > 0 && sheets[i - 1].CanJoin(sheets[i], JoinAfter))
            {
                sheets[i - 1].Join(sheets[i]);
                Remove(i);
                return;
            }
        if (!software) return;
        foreach (var sheet in sheets) sheet.Trim();
    }

    void Remove(int at)
    {
        var surface = sheets[at].ReleaseSurface();
        if (sheets[at].Trimmed) surface.Dispose();
        else spares.Keep(surface);
        sheets.RemoveAt(at);
        Count();
    }

    void Split(int at)
    {
        sheets[at].BurdenedFrames = 0;
        var (from, count) = sheets[at].RestlessRange().GetOffsetAndLength(sheets[at].Count);
        if (count == 0) return;
        if (from + count < sheets[at].Count) sheets[at].MoveItemsTo(from + count, sheets[Insert(at + 1)]);
        if (from > 0) sheets[at].MoveItemsTo(from, sheets[Insert(at + 1)]);
    }

    public void Dispose()
    {
        foreach (var sheet in sheets) sheet.ReleaseSurface().Dispose();
        sheets.Clear();
        spares.Dispose();
        compositor?.Dispose();
    }
}
