using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quorvin.Engine;

/// A part of the draw list on its own surface, like one of the clear sheets on which a cartoon is drawn. Only the areas that have
/// changed are redrawn.
sealed class Sheet(SKSurface surface, SKSizeI size, SKMatrix unit, ItemPainter painter)
{
    /// With this many things in one area, several cores share the work.
    const int WorthSharing = 50;

    /// In frames.
    const int TrimSoon = 10, TrimAfter = 300, BusyAfter = 1;

    /// Bystanders are things that haven't changed, but are redrawn because of a change near them. This many are too expensive, in
    /// a single large area or in all areas together.
    const int BurdenInLarge = 10, BurdenInAll = 100;

    /// A bystander that fills the window counts as this many.
    const int WeightOfWindow = 15;

    /// An area is small if it is less than one part in this many of everything drawn.
    const int SmallPart = 16;

    /// <param name="Changed">Whether it changed in this frame.</param>
    /// <param name="Restless">Increases with every change and decreases in the frames between.</param>
    /// <param name="Scrolls">Whether it moved along with scrolled content.</param>
    readonly record struct Entry(DrawItem Item, SKRectI Bounds, bool Changed, int Restless, bool Scrolls = false)
    {
        const int Step = 10, Enough = 50, Most = 60;

        public bool NeverRests => Restless >= Enough || Item.Visual.Lively;
        public int AfterChange => Math.Min(Restless + Step, Most);
        public int AfterRest => Math.Max(Restless - 1, 0);
    }

    static readonly SKPaint Replace = new() { BlendMode = SKBlendMode.Src };

    readonly SKSurface surface = surface;
    readonly BoxSet dirty = new(size);      // the areas that have to be redrawn
    readonly List<DrawItem> itemsToDraw = [];
    readonly ScrolledArea scrolled = new(unit, size);
    List<Entry> before = [], now = [];
    Tiles? tiles;
    readonly BoxSet inked = new(size);      // the areas that aren't empty
    SKRectI inkedBox, inkedBoxBefore;       // the box around all of them
    SKRectI usedBox;            // the same for all frames since the last trim
    int skippedFrames;          // before this one
    int nextBefore;             // the first entry of the last frame that hasn't appeared in this one yet
    int busyFrames;             // consecutive frames in which almost everything on it has changed
    int scrollingFrames;        // consecutive frames in which its picture was moved
    int framesUntilTrim = TrimSoon;     // The first trim comes soon, because each sheet begins with memory for the whole window, and most need little.
    bool isOutdated;            // it was drawn directly on the screen, so the surface doesn't show the last frames

    /// Its index in the stack, or negative after it has left it.
    public int Number { get; set; }
    public int Count => now.Count;

    /// Frames without a change.
    public int StillFrames { get; private set; }

    /// Consecutive frames in which many things were redrawn only because of a change near them.
    public int BurdenedFrames { get; set; }

    /// Some of its memory was released.
    public bool Trimmed { get; private set; }

    /// Things that don't move prevent it from moving the picture of scrolled content.
    public bool Hindered { get; private set; }

    /// <param name="skippedFrames">The frames since the last call, in which nothing has changed.</param>
    public void Begin(int skippedFrames)
    {
        this.skippedFrames = skippedFrames;
        StillFrames += skippedFrames;
        Hindered = false;
        (before, now) = (now, before);
        now.Clear();
        nextBefore = 0;
        scrolled.Begin();
    }

    /// Whether a visual of the last frame may still follow in this one, because nothing behind it has appeared yet.
    public bool Expects(Visual visual, int index) => index >= nextBefore && index < before.Count && before[index].Item.Visual == visual;

    public void Take(in DrawItem item, int index)
    {
        while (nextBefore < index) dirty.Add(before[nextBefore++].Bounds);
        var last = before[nextBefore++];
        if (skippedFrames > 0) last = last with { Restless = Math.Max(last.Restless - skippedFrames, 0) };
        if (last.Item.LooksLike(item) || last.Bounds.IsEmpty && BoundsOf(item).IsEmpty)
            Keep(last with { Item = item, Changed = false, Restless = last.AfterRest, Scrolls = false });
        else if (scrolled.Takes(last.Item, item)) Keep(new(item, BoundsOf(item), Changed: false, 0, Scrolls: true));
        else
        {
            dirty.Add(last.Bounds);
            Add(item, last.AfterChange);
        }
    }

    void Keep(in Entry entry)
    {
        now.Add(entry);
        entry.Item.Visual.Place = (this, now.Count - 1);
    }

    // Empty for things outside of the window.
    SKRectI BoundsOf(in DrawItem item) => SeenOf(item.BoundsIn(null));

    SKRectI SeenOf(in SKRect place) =>
        place is { Width: > 0, Height: > 0 } && SKRectI.Intersect(SKRectI.Ceiling(unit.MapRect(place), outwards: true), SKRectI.Create(size))
            is { Width: > 0, Height: > 0 } seen ? seen : default;

    public void Add(in DrawItem item, int restless = 0)
    {
        var place = item.BoundsIn(null);
        var bounds = SeenOf(place);
        // Prepares things that wait beside the window, because they may soon be visible. While they move there, they don't need
        // pixels.
        if (!bounds.IsEmpty || restless == 0 && place is { Width: > 0, Height: > 0 }) item.Prepare();
        Keep(new(item, bounds, Changed: true, restless));
        dirty.Add(bounds);
    }

    /// Adds the areas that differ from the last frame.
    public void End(BoxSet changed)
    {
        while (nextBefore < before.Count) dirty.Add(before[nextBefore++].Bounds);
        if (scrolled.Moves) MarkWhatStays();
        StillFrames = dirty.Boxes.Count == 0 ? StillFrames + 1 : 0;
        if (scrolled.Moves && !Hindered) scrollingFrames++;
        else if (!inkedBox.IsEmpty) scrollingFrames = 0;      // rows outside of the visible list are only waiting
        foreach (var place in dirty.Boxes) changed.Add(place);
        if (scrolled.Moves) changed.Add(scrolled.Box);
        inkedBoxBefore = inkedBox;
        if (dirty.Boxes.Count == 0)
        {
            busyFrames = 0;
            return;
        }
        MeasureInk();
        CountBusyFrames();
    }

    // Redraws everything that isn't scrolled itself, because it mustn't move along with the picture.
    void MarkWhatStays()
    {
        Span<SKRectI> places = stackalloc SKRectI[dirty.Boxes.Count];
        CollectionsMarshal.AsSpan(dirty.Boxes).CopyTo(places);
        foreach (var place in places) dirty.Add(scrolled.After(place));
        long again = 0;
        foreach (var entry in now)
            if (!entry.Scrolls && entry.Bounds.IntersectsWith(scrolled.Box))
            {
                var place = SKRectI.Intersect(entry.Bounds, scrolled.Box);
                dirty.Add(place);
                dirty.Add(scrolled.After(entry.Bounds));
                if (!entry.Changed) again += BoxSet.Area(place);        // things that have changed are redrawn anyway
            }
        dirty.Add(scrolled.Bare);
        Hindered = again * 8 > BoxSet.Area(scrolled.Box);
    }

    /// A sheet that changes completely in every frame is drawn directly on the screen.
    public bool NeedsNoSurface => busyFrames > BusyAfter && dirty.Boxes.Count > 0;

    /// It covers the previous content of the window completely.
    public bool FillsWindow => !NeedsNoSurface && inked.Boxes is [var box] && box.Size == size;

    /// <param name="compositor">Set without a graphics card: it takes the surface instead of the screen, and lets all cores share the
    /// work.</param>
    public void Draw(SKCanvas screen, Compositor? compositor)
    {
        if (NeedsNoSurface)
        {
            isOutdated = true;
            dirty.Boxes.Clear();
            CollectItems(inkedBox);
            if (compositor == null) painter.Draw(screen, unit, itemsToDraw);
            else compositor.Add(painter.Record(unit, inkedBox, itemsToDraw));
            return;
        }
        if (isOutdated) StartAnew();
        else if (scrolled.Moves)
        {
            scrolled.Apply(surface, inkedBoxBefore);
            usedBox = Around(usedBox, scrolled.After(inkedBoxBefore));
        }
        if (dirty.Boxes.Count > 0) RedrawDirty(compositor);
        if (now.Count == 0) return;
        if (compositor != null)
        {
            compositor.Add(surface, inked.Boxes, replaces: Number == 0);
            return;
        }
        foreach (var place in inked.Boxes)
        {
            screen.Save();
            screen.ClipRect(place);
            screen.DrawSurface(surface, 0, 0, Number == 0 ? Replace : null);
            screen.Restore();
        }
    }

    void MeasureInk()
    {
        inkedBox = default;
        inked.Boxes.Clear();
        foreach (var entry in now)
        {
            inkedBox = Around(inkedBox, entry.Bounds);
            inked.Add(entry.Bounds);
        }
        usedBox = Around(usedBox, inkedBox);
    }

    void CountBusyFrames()
    {
        int changed = 0, seen = 0;
        foreach (var entry in now)
            if (!entry.Bounds.IsEmpty)
            {
                seen++;
                if (entry.Changed) changed++;
            }
        busyFrames = changed * 10 > seen * 9 ? busyFrames + 1 : 0;
    }

    static SKRectI Around(SKRectI a, SKRectI b) => a.IsEmpty ? b : b.IsEmpty ? a : SKRectI.Union(a, b);

    void StartAnew()
    {
        isOutdated = false;
        scrolled.Begin();      // nothing is left to move, even if the frame is drawn a second time
        surface.Canvas.Save();
        surface.Canvas.ClipRect(usedBox);
        surface.Canvas.Clear();
        surface.Canvas.Restore();
        dirty.Boxes.Clear();
        dirty.Add(inkedBox);
    }

    /// Regularly releases the memory of rows that have been empty since the last time.
    public void Trim()
    {
        if (--framesUntilTrim > 0) return;
        framesUntilTrim = TrimAfter;
        var used = isOutdated ? default : Around(usedBox, inkedBox);     // content that is drawn directly on the screen needs no memory
        usedBox = inkedBox;
        if (used.Height == size.Height) return;
        using var pixels = surface.PeekPixels();
        Trimmed |= Pixels.GiveBack(pixels, 0, used.Top) | Pixels.GiveBack(pixels, used.Bottom, size.Height);
    }

    void RedrawDirty(Compositor? compositor)
    {
        int bystanders = 0, all = 0;
        bool large = false;
        foreach (var spot in dirty.Boxes)
        {
            // Areas that were always empty aren't cleared, because the system would have to provide memory for them.
            var place = SKRectI.Intersect(spot, usedBox);
            if (place.IsEmpty) continue;
            int untouched = CollectItems(place);
            RedrawBox(place, compositor);
            all += untouched;
            // In small areas, redrawing is cheaper than another sheet, unless there are very many things in all such areas.
            if (BoxSet.Area(place) * SmallPart < BoxSet.Area(inkedBox)) continue;
            (large, bystanders) = (true, bystanders + untouched);
        }
        dirty.Boxes.Clear();
        if (all >= BurdenInAll) (large, bystanders) = (true, all);
        if (large) BurdenedFrames = bystanders >= BurdenInLarge ? BurdenedFrames + 1 : 0;
    }

    void RedrawBox(SKRectI place, Compositor? compositor)
    {
        if (compositor != null && (compositor.IsLarge || itemsToDraw.Count >= WorthSharing) && !itemsToDraw.TrueForAll(item => item.Visual.Sparse))
        {
            compositor.Redraw(tiles ??= Tiles.Of(surface), painter.Record(unit, place, itemsToDraw), place);
            return;
        }
        var canvas = surface.Canvas;
        canvas.Save();
        canvas.ClipRect(place);
        canvas.Clear();
        painter.Draw(canvas, unit, itemsToDraw);
        canvas.Restore();
    }

    // Finds everything that is visible there. Returns how many of the things haven't changed themselves; large ones count several
    // times.
    int CollectItems(SKRectI place)
    {
        int bystanders = 0;
        itemsToDraw.Clear();
        for (int i = FirstSeen(place); i < now.Count; i++)
            if (now[i] is var entry && entry.Bounds.IntersectsWith(place))
            {
                itemsToDraw.Add(entry.Item);
                if (!entry.Changed)
                    bystanders += 1 + (int)(WeightOfWindow * BoxSet.Area(SKRectI.Intersect(entry.Bounds, place)) / BoxSet.Area(SKRectI.Create(size)));
            }
        return bystanders;
    }

    // Things behind something solid needn't be drawn.
    int FirstSeen(SKRectI place)
    {
        for (int i = now.Count - 1; i > 0; i--)
            if (now[i].Bounds.Contains(place) && now[i].Item.Hides(place, unit)) return i;
        return 0;
    }

    /// Whether both can be merged without redrawing anything.
    public bool CanJoin(Sheet next, int frames) => !isOutdated && !next.isOutdated
        && (StillFrames >= frames && next.StillFrames >= frames
            || scrollingFrames >= frames && next.scrollingFrames >= frames && scrolled.Box == next.scrolled.Box);

    /// Takes over the content of the sheet in front of this one.
    public void Join(Sheet next)
    {
        next.CopyTo(surface.Canvas);
        foreach (var entry in next.now) Keep(entry);
        inkedBox = Around(inkedBox, next.inkedBox);
        usedBox = Around(usedBox, inkedBox);
        foreach (var place in next.inked.Boxes) inked.Add(place);
    }

    // Without a graphics card, Skia would copy all pixels first.
    void CopyTo(SKCanvas canvas)
    {
        using var pixels = surface.PeekPixels();
        if (pixels == null)
        {
            canvas.DrawSurface(surface, 0, 0);
            return;
        }
        using var image = SKImage.FromPixels(pixels);
        foreach (var place in inked.Boxes) canvas.DrawImage(image, place, place, new SKSamplingOptions(SKFilterMode.Nearest));
    }

    /// Moves everything from an index on to another sheet.
    public void MoveItemsTo(int from, Sheet to)
    {
        for (int i = from; i < now.Count; i++)
        {
            dirty.Add(now[i].Bounds);
            to.Add(now[i].Item, now[i].Restless);
        }
        now.RemoveRange(from, now.Count - from);
        to.MeasureInk();
    }

    /// The longest range of constantly changing things, including everything inside the same effects.
    public Range RestlessRange()
    {
        var (from, count) = LargestRestlessRange().GetOffsetAndLength(now.Count);
        int end = from + count;
        while (from > 0 && count > 0 && !SheetStack.MayPart(now[from - 1].Item, now[from].Item)) from--;
        while (end < now.Count && count > 0 && !SheetStack.MayPart(now[end - 1].Item, now[end].Item)) end++;
        return from..end;
    }

    Range LargestRestlessRange()
    {
        if (Hindered) return now.FindIndex(entry => entry.Scrolls)..(now.FindLastIndex(entry => entry.Scrolls) + 1);
        var (found, largest) = (0..0, 0L);
        for (int i = 0, end; i < now.Count; i = end)
        {
            end = i + 1;
            if (!now[i].NeverRests) continue;
            var (bounds, sparse) = (now[i].Bounds, now[i].Item.Visual.Sparse);
            for (; end < now.Count && now[end].NeverRests && now[end].Item.Visual.Sparse == sparse; end++) bounds = SKRectI.Union(bounds, now[end].Bounds);
            if (BoxSet.Area(bounds) > largest) (found, largest) = (i..end, BoxSet.Area(bounds));
        }
        return found;
    }

    /// Releases its surface for another sheet. Objects that were on it may still refer to this sheet, but not to the surface.
    public SKSurface ReleaseSurface()
    {
        Number = -1;
        tiles?.Dispose();
        foreach (var entries in (List<Entry>[])[before, now]) entries.Clear();
        itemsToDraw.Clear();
        return surface;
    }
}
