/*
 * Draws an arrow and a name for each pitch of a player, around the ball. Show clears the field,
 * looks up the angle of each pitch and passes it to Add, which sets the arrow's length by level
 * and finds a free place for the name.
 */
using System.Globalization;
using System.Numerics;

namespace Quorvin.Scene;

/// The ball, and where each pitch of hers breaks.
public sealed class PitchField : Component
{
    const float NameDistance = 122, AboveItsArrow = 26, Farthest = 64, NameWidth = 110, NameHeight = 22;

    /// How far an arrow reaches at level 0, and what each level adds.
    const float Shortest = 28, Step = 15;

    /// <summary>
    /// Read from the table on first use and then kept. An id that appears twice makes ToDictionary
    /// throw, and the invariant culture keeps the decimal point independent of the player's
    /// language.
    /// </summary>
    static readonly Lazy<Dictionary<int, float>> Angles = new(() =>
        ContentFiles.ReadTable("art/ui/pitches.csv")
            .ToDictionary(row => int.Parse(row.Fields[0]), row => float.Parse(row.Fields[2], CultureInfo.InvariantCulture)));

    /// <summary>
    /// Places of the names already set for this player, which later names must avoid.
    /// </summary>
    readonly List<Vector2> names = [];

    [Layout] readonly SceneObject pitches = null!, pitch = null!;

    public void Show(ICharacter character)
    {
        pitches.DestroyChildren();
        names.Clear();
        bool leftHanded = character.CharacterMaster?.throwingHand == 1;
        var best = character.GetBestPitch();
        foreach (var ball in character.BreakingBalls)
        {
            // Angles run clockwise from the right, so 90 points straight down and serves for a
            // pitch missing from the table. Left-handers get the mirror image: 30 becomes 150, and
            // 90 stays as it is.
            float angle = Angles.Value.GetValueOrDefault(ball.breakingBallId, 90);
            Add(ball, leftHanded ? 180 - angle : angle, ball == best);
        }
    }

    void Add(BreakingBall ball, float angle, bool isBest)
    {
        var shown = pitch.Copy(pitches);
        var arrow = shown.Find("arrow")!;
        arrow.Rect.Rotation = -angle;         // rotations in code are counterclockwise
        var level = arrow.Find<Image>("level");
        // The filled share of the arrow image. Level 3 reaches 28 + 15 * 3 = 73 units, divided by
        // the image's width.
        level.Amount = (Shortest + Step * ball.level) / level.Rect.Width;
        if (isBest) level.Picture = Picture.Find("ui/parts/pitch-best");
        var name = shown.Find("name")!;
        name.Get<Text>()!.Value = Master.BreakingBall.Get(ball.breakingBallId)?.title ?? "";
        var (down, right) = MathF.SinCos(angle * MathF.PI / 180);
        // True within about 17 degrees of the horizontal, where the name would otherwise lie on
        // its own arrow.
        bool liesFlat = MathF.Abs(down) < 0.3f;
        // At 90 degrees the name stands at (0, -122). At 0 degrees, x is cut from 122 to 64 and y
        // is raised to 26. The loop then lowers it by 22 until it overlaps no earlier name.
        var place = new Vector2(Math.Clamp(right * NameDistance, -Farthest, Farthest), (liesFlat ? AboveItsArrow : 0) - down * NameDistance);
        while (names.Any(taken => Math.Abs(taken.X - place.X) < NameWidth && Math.Abs(taken.Y - place.Y) < NameHeight)) place.Y -= NameHeight;
        names.Add(name.Rect.Position = place);
    }
}
