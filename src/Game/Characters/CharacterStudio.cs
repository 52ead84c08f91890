using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// Provides pictures of people and keeps recently used ones. Worker threads draw them.
public sealed class CharacterStudio(Func<CharacterKit> read, int mostKept = 1500)
{
    const long MostPixels = 48 << 20;       // bytes in the smallest window; the figures of a match alone take about 35 MB

    readonly Lazy<CharacterKit> kit = new(read);
    readonly RecentlyUsed<Shot, Kept> pictures = new(mostKept, kept => kept.Pixels, MostPixels);

    /// The shared instance, with the art kit of the game's content.
    public static CharacterStudio Game { get; } = new(() => new(ContentFiles.Open));

    public CharacterKit Kit => kit.Value;

    // Loads the kit on another thread, because that takes longer than a frame.
    [StartUp(StartUp.BeforeFirstScene)]
    static void Begin() => Task.Run(() => Game.Kit);

    /// Returns at once. A worker fills in the pixels later.
    public Picture Picture(Shot shot)
    {
        var kept = Keep(shot);
        if (kept.Picture is { } known) return known;
        kept.Composition = new(() => Composer.Compose(Kit, shot));
        // A silhouette is lit along its outline, but not where the picture cuts it off. It therefore keeps its margins.
        var inked = shot.Shadow == null ? new Lazy<SKRect>(() => kept.Composition.Value.Inked(shot.Layer)) : null;
        return kept.Picture = new(shot.Person, Composer.SizeOf(Kit.Rules, shot),
            (width, height) => kept.Paint(shot.Layer, width, height,
                inked == null ? new(0, 0, width, height) : Engine.Picture.PartOf(inked.Value, width, height)), late: true)
        {
            Inked = inked, Overhang = KitRules.Overhang(shot),
        };
    }

    /// The picture without its margins, for figures that move in every frame. Null when it is empty.
    public Task<CutOut?> CutOut(Shot shot) => Keep(shot).CutOut ??= Task.Run(() => Cut(shot));

    CutOut? Cut(Shot shot)
    {
        try
        {
            var composition = Composer.Compose(Kit, shot);
            var painted = composition.Painted(shot.Layer);
            if (painted.IsEmpty) return null;
            return new(new(shot.Person, new(painted.Width, painted.Height), (width, height) => composition.Paint(width, height, shot.Layer, painted),
                late: true), composition.Inked(shot.Layer));
        }
        catch (Exception e)
        {
            Log.Error($"{shot.Person}: {e.Message}");
            return null;
        }
    }

    /// Places her eyes at a point of the parent object, with a head scaled relative to the kit's drawings.
    public void FrameFace(Portrait portrait, Vector2 eyes, float size)
    {
        portrait.Crop = "standing";
        var shot = portrait.Shot with { Seen = null };
        var (at, drawn) = Composer.FaceOf(Kit, shot);
        float scale = size / drawn;
        var (whole, room) = (Composer.SizeOf(Kit.Rules, shot), Screen.Size / scale);
        var all = Engine.Picture.Reach(new(0, 0, whole.X, whole.Y), KitRules.Overhang(shot));
        var seen = SKRect.Intersect(all, new(at.X - room.X / 2, at.Y - room.Y / 2, at.X + room.X / 2, at.Y + room.Y));
        portrait.Shot = shot with { Seen = seen };
        portrait.Rect.AnchorAt(new(0, 1));
        portrait.Rect.Size = new Vector2(seen.Width, seen.Height) * scale;
        portrait.Rect.Position = new(eyes.X - (at.X - seen.Left) * scale, (at.Y - seen.Top) * scale - eyes.Y);
    }

    Kept Keep(Shot shot) => pictures.Get(shot, static _ => new());

    sealed class Kept
    {
        public Picture? Picture;
        public Lazy<Composition>? Composition;
        public Task<CutOut?>? CutOut;

        /// A picture on the screen holds a reference to this, so the cached data stays available for its shot.
        /// <param name="part">The part of the picture in that size.</param>
        public SKImage Paint(Layer layer, int width, int height, SKRectI part)
        {
            var box = Composition!.Value.Box;
            var (x, y) = (box.Width / width, box.Height / height);
            return Composition.Value.Paint(part.Width, part.Height, layer,
                SKRect.Create(box.Left + part.Left * x, box.Top + part.Top * y, part.Width * x, part.Height * y));
        }

        public long Pixels => (Picture?.Bytes ?? 0) + (CutOut is { IsCompletedSuccessfully: true, Result: { } cut } ? cut.Picture.Bytes : 0);
    }
}
