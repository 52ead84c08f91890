/*
 * Draws people with CharacterStudio and reads single pixels to learn which part, color and side
 * ended up where. Many tests use the kit of SquareKit, whose parts are plain squares, so one
 * coordinate tells which part lies on top; others use CharacterStudio.Game and the drawings under
 * art/characters. Draw puts one or more shots on a canvas of 100 by 100, and Unlit names the ink
 * nearest to a pixel, since light and shadow shift the colors. Whoever moves a square or changes
 * an ink in the kit has to work out the coordinates here again.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Quorvin.Characters;

public class CharacterTests
{
    /// <summary>
    /// Red and Gold tell the hair of ann and bea apart, Home and Rivals the shirts of the two
    /// teams.
    /// </summary>
    static readonly SKColor Red = new(0xff, 0, 0), Gold = new(0xff, 0xcc, 0), Skin = new(0xff, 0xe0, 0xd0), Eye = new(0, 0, 0xff), Home = new(0, 0, 0x80),
        Rivals = new(0x80, 0, 0);

    readonly CharacterStudio studio = SquareKit.Studio();

    [Fact]
    public void Parts_lie_on_each_other_in_the_colors_of_each_person()
    {
        var ann = Draw(new Shot("ann"));
        Assert.Equal(Red, Unlit(ann, 80, 50));            // it is behind the head
        Assert.Equal(Skin, Unlit(ann, 60, 40));
        Assert.Equal(Red, Unlit(ann, 32, 32));            // the fringe covers this corner of the eye
        Assert.Equal(Eye, Unlit(ann, 38, 38));
        Assert.Equal(Home, Unlit(ann, 30, 70));
        Assert.Equal(SKColors.White, Unlit(ann, 42, 82)); // the clover on her shirt
        Assert.Equal(SKColors.Empty, Unlit(ann, 5, 50));
        Assert.Equal(Gold, Unlit(Draw(new Shot("bea")), 80, 50));
        // This point was white with her usual badge; here it has to show the shirt, so both the
        // color and the badge follow the uniform.
        Assert.Equal(Rivals, Unlit(Draw(new Shot("ann") { Uniform = new("rivals", "star") }), 42, 82));
        // The badge of a school replaces that of its colors.
        Assert.Equal(SKColors.White, Unlit(Draw(new Shot("ann") { Uniform = new("rivals", "clover") }), 42, 82));
    }

    // Ann has the number 1, which is defined in the second variant.
    [Theory]
    [InlineData("ann", "rest", true)]
    [InlineData("ann", "cheer", true)]
    [InlineData("ann", "wave", false)]
    [InlineData("bea", "rest", false)]
    [InlineData("bea", "cheer", false)]
    public void Who_has_nothing_to_do_or_cheers_does_it_in_her_own_way(string person, string pose, bool own)
    {
        // Only the "hip" variant of the body becomes white. White at 30, 70 therefore proves that
        // this variant was taken, and Home that the common body was.
        var kit = SquareKit.Studio(changed: ("hip/bustBody", SquareKit.Square("{white}", 20, 60, 40)));
        Assert.Equal(own ? SKColors.White : Home, Unlit(Draw(kit, new Shot(person) { Pose = pose }), 30, 70));
    }

    [Fact]
    public void No_two_of_the_first_team_stand_alike_whatever_they_wear()
    {
        string[] ways = [.. Enumerable.Range(1, 9).Select(girl => CharacterStudio.Game.Kit.People[$"c0{girl}"].Look.Ease!).Distinct()];
        // Nine different values from c01 to c09 mean that no two share a way of standing. With six
        // sets of clothes, 54 drawings must exist.
        Assert.Equal(9, ways.Length);
        Assert.All(from way in ways from clothes in (string[])["match", "practice", "school", "track", "summer", "festival"] select $"{clothes}.{way}",
            body => Assert.NotNull(ContentFiles.Read($"art/characters/parts/bust/bodies/{body}.svg")));
    }

    /// <summary>
    /// Only the body layer is drawn, so the opaque pixel in the middle can't come from her hair or
    /// face.
    /// </summary>
    [Theory]
    [InlineData("c05", "apron")]
    [InlineData("c32", "work")]
    public void Whoever_borrows_clothes_wears_them_in_the_only_way_there_is(string person, string outfit) =>
        Assert.Equal(byte.MaxValue, Draw(CharacterStudio.Game, new Shot(person) { Outfit = outfit, Pose = "rest", Layer = Layer.Body }).GetPixel(50, 50).Alpha);

    [Fact]
    public void Whoever_turns_her_head_has_a_whole_face_there()
    {
        var kit = CharacterStudio.Game.Kit;
        // Collects the parts of everyone without a figure of her own and of those found under
        // r1001 to r10000; OfType drops the nulls. Only looks whose head has a turned drawing
        // count, and each of them needs its other six parts turned too.
        string[] parts = [.. kit.People.Values.Where(person => person.Figure == null)
            .Concat(Enumerable.Range(1001, 9000).Select(id => kit.Find($"r{id}")).OfType<Person>())
            .Select(person => person.Look).Where(look => Turned($"head/{look.Head}"))
            .SelectMany(look => (string[])[$"hair-back/{look.Back}", $"hair-front/{look.Front}", $"eyes/{look.Eyes}.blink", $"brows/{look.Brows}.laugh",
                $"mouths/{look.Mouth}.laugh", $"cheeks/{look.Cheeks}"]).Distinct()];
        // Assert.All passes on an empty list, so without this line the test could succeed without
        // having checked a single part.
        Assert.NotEmpty(parts);
        Assert.All(parts, part => Assert.True(Turned(part), part));

        static bool Turned(string part) => ContentFiles.Read($"art/characters/parts/turn/{part}.svg") != null;
    }

    // She has two buns, which don't fit under a cap.
    [Fact]
    public void Who_takes_off_her_cap_has_the_hair_she_always_had()
    {
        var bare = new Shot("c41", View.CloseUp) { Pose = "cap-wave" };
        // Comparing all bytes catches both a cap that is still drawn and hair that was exchanged
        // for a kind that fits under it.
        Assert.Equal(Draw(CharacterStudio.Game, bare).Bytes, Draw(CharacterStudio.Game, bare with { Wear = "cap" }).Bytes);
    }

    // Her neck is 20 lower than the others'.
    [Theory]
    [InlineData("standing", 58)]
    [InlineData("card", 38)]
    public void Who_is_small_stands_lower_but_her_portrait_has_her_face_in_its_place(string crop, int eye) =>
        Assert.Equal(Eye, Unlit(Draw(new Shot("kid") { Crop = crop }), 38, eye));

    // Hers are 8 lower than the others', and 5 on a small head.
    [Theory]
    [InlineData(View.Bust, "rest", 46)]
    [InlineData(View.CloseUp, "catch-fly", 46)]
    [InlineData(View.Small, "run-1", 41)]
    public void Eyes_lie_where_her_own_face_has_them(View view, string pose, int eye) =>
        Assert.Equal(Eye, Unlit(Draw(new Shot("eve", view) { Pose = pose }), 38, eye));

    [Theory]
    [InlineData("throw", true)]
    [InlineData("run-1", false)]
    public void Left_handers_throw_with_their_left_hand_and_run_like_all_others(string pose, bool mirrored)
    {
        // Without Mirrored, the studio chooses the side. For "throw" it turns ann round, so the
        // corner at 5, 95 is empty, and an explicit false brings her shirt back there. For "run-1"
        // it is the other way about.
        var shot = new Shot("ann", View.Small) { Pose = pose };
        Assert.Equal(mirrored ? SKColors.Empty : Home, Draw(shot).GetPixel(5, 95));
        Assert.Equal(mirrored ? Home : SKColors.Empty, Draw(shot with { Mirrored = !mirrored }).GetPixel(5, 95));
    }

    [Fact]
    public void A_card_shows_its_piece_of_a_close_up_with_her_arms_before_her_face()
    {
        var shot = new Shot("bea", View.CloseUp) { Pose = "catch-fly", Crop = "card" };
        var picture = Draw(shot);       // twice the size of the canvas
        // Home at 70, 70 shows that the sleeve is drawn after the face.
        Assert.Equal((Gold, Home), (Unlit(picture, 8, 8), Unlit(picture, 70, 70)));
        Assert.Equal(SKColors.Empty, picture.GetPixel(30, 8));      // her hair is flying, and she wears no cap
        Assert.Equal(Red, Draw(shot with { Person = "ann" }).GetPixel(92, 8));      // a left-hander, mirrored within the part
    }

    [Theory]
    [InlineData(View.CloseUp, "closeupBody", "show-ball", false)]
    [InlineData(View.CloseUp, "closeupBody", "show-ball", true)]
    [InlineData(View.Small, "sdBody", "run-1", false)]
    public void What_reaches_far_does_not_end_with_the_picture(View view, string body, string pose, bool isEvening)
    {
        // The square begins 20 to the left of the picture and 15 above it. Inked gives the bounds
        // as shares of the size of 100, hence -0.2 and -0.15.
        var kit = SquareKit.Studio(changed: (body, SquareKit.Square("{team}", -20, -15, 60)));
        // Mirrored is fixed because turning her would move the overhang to the other side. The
        // backlight must not cut the bounds either, so the same numbers hold in the evening.
        var drawn = kit.Picture(new("bea", view) { Pose = pose, Mirrored = false, Backlight = isEvening ? new(Gold, 4, 4) : null }).Inked?.Value;
        Assert.Equal((-0.2f, -0.15f), (drawn?.Left, drawn?.Top));
    }

    // In this kit, the head of left-handers is further to the right.
    [Theory]
    [InlineData("ann", false, 75, 25)]
    [InlineData("bea", true, 25, 75)]
    public void A_close_up_that_may_not_turn_round_keeps_to_her_hand(string person, bool mirrored, int head, int air)
    {
        // Both rows ask for the side that doesn't suit her hand: false for ann, who is
        // left-handed, and true for bea. Looking for skin on one side and nothing on the other
        // tells the two directions apart.
        var picture = Draw(new Shot(person, View.CloseUp) { Pose = "catch-fly", Mirrored = mirrored });
        Assert.Equal((Skin, SKColors.Empty), (Unlit(picture, head, 55), Unlit(picture, air, 55)));
    }

    [Theory]
    [InlineData("bea", false, 35, 45)]
    [InlineData("bea", true, 35, 75)]
    [InlineData("ann", false, 65, 25)]
    [InlineData("ann", true, 65, 55)]
    public void Whoever_shows_a_ball_has_it_in_her_own_hand_wherever_she_looks(string person, bool mirrored, int arm, int eye)
    {
        // The arm depends on the person alone, 35 for bea and 65 for ann. Mirrored moves just the
        // eye by 30, from 45 to 75 or from 25 to 55.
        var picture = Draw(new Shot(person, View.CloseUp) { Pose = "show-ball", Mirrored = mirrored });
        Assert.Equal((Home, Eye), (Unlit(picture, arm, 32), Unlit(picture, eye, 38)));
    }

    // In this kit, the digit only has a right half. Ann wears her glove on the other hand.
    [Theory]
    [InlineData(View.Small, "behind-wait", false, 25)]
    [InlineData(View.Small, "behind-wait", true, 75)]
    [InlineData(View.Bust, "glove", false, 75)]
    public void A_shirt_number_never_shows_as_in_a_mirror(View view, string pose, bool mirrored, int middle)
    {
        var picture = Draw(new Shot("ann", view) { Pose = pose, Mirrored = mirrored });
        // With the middle at 25, the digit has to be white at 27 and the shirt has to show at 22.
        // A reflected digit would swap the two.
        Assert.Equal((SKColors.White, Home), (Unlit(picture, middle + 2, 75), Unlit(picture, middle - 3, 75)));
    }

    [Fact]
    public void Body_and_face_of_a_living_figure_add_up_to_the_whole()
    {
        const int rounded = 8; // at edges in the light
        var whole = new Shot("ann");
        // The layers go from back to front, hair, body, face, as a later shot covers an earlier
        // one.
        byte[] parts = Draw(whole with { Layer = Layer.Hair }, whole with { Layer = Layer.Body }, whole with { Layer = Layer.Face }).Bytes;
        // Both bitmaps have the same size, so each byte has its partner. The difference is an int
        // and may be negative, so the range goes both ways.
        Assert.All(Draw(whole).Bytes.Zip(parts), pair => Assert.InRange(pair.First - pair.Second, -rounded, rounded));
    }

    [Fact]
    public async Task A_damaged_part_is_left_out_and_named_with_its_line()
    {
        using var log = new LogLines();
        var damaged = SquareKit.Studio(changed: ("hairFront", "<svg>\n" + SquareKit.Square("{hiar}", 0, 0, 9) + "</svg>"));
        // With an intact kit the fringe covers the eye at this point. Seeing the eye means that
        // the damaged part is missing while the rest is still drawn.
        Assert.Equal(Eye, Unlit(Draw(damaged, new Shot("ann")), 32, 32));
        Assert.Null(await damaged.CutOut(new("nobody")));
        Assert.Equal(["art/characters/parts/hairFront:2: there is no color {hiar}", "nobody: The kit has no such person"], log.Lines);
    }

    [Fact]
    public void Pictures_are_kept_as_long_as_they_are_shown_or_asked_for()
    {
        // With room for two, four pictures are asked for: first, second, third, and second in the
        // other uniform. The last two fill the room, so second can be collected, while first lives
        // on through the variable that holds it and has to be found again as the same object.
        var small = SquareKit.Studio(mostKept: 2);
        Shot first = new("ann"), second = new("bea"), third = first with { Uniform = new("rivals", "star") };
        var shown = small.Picture(first);
        var (old, recent) = (Ask(second), Ask(third));
        Ask(second with { Uniform = third.Uniform });
        // A weak reference stays alive until a collection has run. The first picture is used again
        // further down, so it is still held here even in optimized code.
        GC.Collect();
        Assert.Equal((false, true), (old.IsAlive, recent.IsAlive));
        Assert.Same(shown, small.Picture(first));

        // If this were inlined, a leftover reference in the test's own frame could keep the
        // picture from being collected.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Ask(Shot shot) => new(small.Picture(shot));
    }

    /// Without the light and shadow on large heads.
    static SKColor Unlit(SKBitmap picture, int x, int y)
    {
        var seen = picture.GetPixel(x, y);
        // Adds up the differences of the four channels and takes the smallest sum. An opaque 240,
        // 10, 0 is 25 away from Red and 209 from Gold, so it is Red. There is no limit to the
        // distance: a color that is wholly off is also reported as one of these eight.
        return new[] { Red, Gold, Skin, Eye, Home, Rivals, SKColors.White, SKColors.Empty }
            .MinBy(ink => Math.Abs(ink.Red - seen.Red) + Math.Abs(ink.Green - seen.Green) + Math.Abs(ink.Blue - seen.Blue) + Math.Abs(ink.Alpha - seen.Alpha));
    }

    SKBitmap Draw(params Shot[] shots) => Draw(studio, shots);

    static SKBitmap Draw(CharacterStudio studio, params Shot[] shots)
    {
        var bitmap = new SKBitmap(100, 100);
        using var canvas = new SKCanvas(bitmap);
        foreach (var picture in shots.Select(studio.Picture))
        {
            // Waits for the task, which lets the tests that use Draw stay synchronous.
            var image = picture.Prepare(new(100)).Result;
            // PlaceOf tells where the image belongs relative to the square, as it may be larger or
            // reach beyond it. The default sampling takes the nearest pixel, so neighboring inks
            // aren't blended.
            canvas.DrawImage(image, picture.PlaceOf(image, new(0, 0, 100, 100)), default(SKSamplingOptions));
        }
        return bitmap;
    }
}
