namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using static Quorvin.Match.Data.Ballistic;
using static Quorvin.Match.Game.Play.Figures;
using Position = Quorvin.Model.Position;

/// Calculates the way of a batted ball from its result and the positions of the players.
sealed class Trajectory
{
    /// Above the catcher's head, because otherwise the ball would seem to come out of it.
    public const float BatHeight = 125;

    const float HopHeight = 12, LastHop = 0.86f, OverFence = 60, AtFence = 208, Lower = 0.9f;
    const float Released = 0.55f, Stretch = 0.26f, Stretched = 0.4f, OutOfReach = 0.62f; // as shares of the fielder's height

    /// How high a ball rises, by its angle.
    static readonly float[] Heights = [HopHeight, 60, 110, 240];

    /// The panels at the upper edge, from left to right: momentum, score, nothing, buttons. Each covers the ball up to its right
    /// end and down to its lower end.
    static readonly (float Right, float Bottom)[] Panels = [(320, 146), (486, 106), (896, 8), (float.MaxValue, 76)];

    /// Where a home run leaves the field, by its direction. In the middle it passes the scoreboard on either side.
    static readonly float[] Exits = [110, 390, 0, 890, 1170];
    static readonly float[] BesideBoard = [470, 810];

    readonly IUsableAtBat atBat;
    readonly Figures figures;
    readonly List<HitBallArc> arcs = [];

    /// The height of the fielder with the ball.
    float thrower;

    Trajectory(IUsableAtBat atBat, Figures figures)
    {
        (this.atBat, this.figures) = (atBat, figures);
        if (!atBat.IsBat() || atBat.Ballistic is not { } ball) return;
        if (atBat.IsHomeRun()) LeaveField(ball);
        else if (atBat.GetDefensePlayerForDirection() is { } fielder) Reach(fielder, figures.PlaceOf(fielder), ball);
    }

    /// Empty if the ball wasn't put in play.
    public static List<HitBallArc> Of(IUsableAtBat atBat, Figures figures) => new Trajectory(atBat, figures).arcs;

    /// Where the ball stops at the fence if it has passed all fielders.
    public static Vector2? RestOf(IUsableAtBat atBat, Figures figures) =>
        atBat.IsDouble() || atBat.IsTriple() ? Of(atBat, figures).Find(arc => arc.End == Story.BallIsThrown)?.To : null;

    void LeaveField(Ballistic ball)
    {
        float exit = ball.Direction == DirectionEnum.Center ? BesideBoard[World.Current.Random.Next(2)] : Exits[(int)ball.Direction];
        arcs.Add(InSight(new(Depth.Plate, BatHeight, new(exit, -AtFence), OverFence, Heights[^1], 0, Story.HomeRunLands)));
    }

    void Reach(Position.Index position, FielderPlace fielder, Ballistic ball)
    {
        var motion = Sequence.FigureDirector.MotionOf(atBat).Motion;
        thrower = fielder.Rect.Height * fielder.CloseScale;
        var reach = GloveOf(motion, figures.ThrowsLeft(position)) * thrower;
        var (side, up, glove) = (reach.X, reach.Y, fielder.CloseSpot + new Vector2(reach.X, 0));
        float height = Heights[(int)ball.Angle];
        if (ball.Angle == AngleEnum.Grounder) Hop(glove, up);
        else if (motion == DefenseMotion.CatchGrounder) Land(glove, up, height);
        else arcs.Add(InSight(new(Depth.Plate, BatHeight, glove, up, height, 0, Story.BallArrives)));

        if (atBat.IsError()) Roll(new(side * 2, -20));
        else if (!atBat.IsCaughtBattingOut() && motion != DefenseMotion.CatchGrounder) Pass(glove, MathF.Sign(side));
        foreach (var relay in Relay.Of(atBat, figures)) Throw(relay);
    }

    /// Keeps the ball below the panels, so that it stays visible.
    static HitBallArc InSight(HitBallArc arc)
    {
        while (arc.Height > HopHeight && Enumerable.Range(1, 9).Any(i => IsHidden(arc.At(i / 10f)))) arc = arc with { Height = arc.Height * Lower };
        return arc;
    }

    static bool IsHidden(Vector2 ball) => -ball.Y < Array.Find(Panels, panel => ball.X < panel.Right).Bottom;

    void Hop(Vector2 glove, float up)
    {
        Vector2 first = Depth.Between(Depth.Plate, glove, 0.42f), second = Depth.Between(Depth.Plate, glove, 0.76f);
        arcs.Add(new(Depth.Plate, BatHeight, first, 0, 0, 0, Story.BallArrives * 0.4f));
        arcs.Add(arcs[^1].On(second, 0, HopHeight * 2, Story.BallArrives * 0.74f));
        arcs.Add(arcs[^1].On(glove, up, HopHeight, Story.BallArrives));
    }

    void Land(Vector2 glove, float up, float height)
    {
        arcs.Add(InSight(new(Depth.Plate, BatHeight, Depth.Between(Depth.Plate, glove, LastHop), 0, height, 0, Story.BallArrives * LastHop)));
        arcs.Add(arcs[^1].On(glove, up, HopHeight, Story.BallArrives));
    }

    /// The ball drops out of the glove.
    void Roll(Vector2 by) => arcs.Add(arcs[^1].On(arcs[^1].To + by, 0, HopHeight, Story.BallIsThrown));

    /// The ball rolls to the fence, out of reach.
    void Pass(Vector2 glove, float side) => arcs.Add(arcs[^1].On(new(glove.X + side * 46, -AtFence), 0, HopHeight, Story.BallIsThrown));

    void Throw(Relay relay)
    {
        var (last, spot, height) = (arcs[^1], relay.Spot, relay.Place.Rect.Height);
        var glove = spot + new Vector2(MathF.Sign(last.To.X - spot.X) * Stretch * height, 0);
        arcs.Add(new(last.To, Released * thrower, glove, Stretched * height, HopHeight,
            last.ToHeight == 0 ? Story.IsThrownIn : Math.Max(last.End, Story.BallIsThrown), relay.Arrives));
        thrower = height;
    }

    /// As shares of her height, measured from her feet.
    static Vector2 GloveOf(DefenseMotion motion, bool throwsLeft) => motion switch
    {
        DefenseMotion.CatchLeftside => new(0.25f, 0.14f),
        DefenseMotion.CatchRightside => new(-0.25f, 0.14f),
        DefenseMotion.CantCatchLeftside => new(OutOfReach, 0.1f),
        DefenseMotion.CantCatchRightside => new(-OutOfReach, 0.1f),
        DefenseMotion.CatchGrounder or DefenseMotion.CantCatchGrounder => new(0, 0.2f),
        _ => new(throwsLeft ? -0.2f : 0.2f, 0.64f),
    };
}
