using System.Numerics;

namespace Quorvin.Scene;

/// The ball on its way from the machine. The closer it is, the better its target is visible.
public sealed class BallController : Component
{
    const float ToThePlate = 18.44f, KilometersAnHour = 0.277778f, Slowed = 3.7f;
    const float Reach = 0.4f; // as a fraction of the zone, to each side
    const float HeightSeen = 1.5f, PointSeen = 1; // seconds before the ball arrives: beginners have to find the place first, then wait for the moment
    const float Wide = 2.6f; // the ring that closes around that place starts this many times wider
    const float Far = 1, Near = 0.2f; // its distance at first and at last
    const float Delay = 0.035f; // until the player has reacted and her press has arrived
    const float Ahead = BattingResult.BestMoment + Delay; // the ring closes this much earlier, so that a swing at that moment hits the ball best
    static readonly Vector2 EasyPoint = new(-0.26f, 0.2f); // away from the middle, so that the player also learns to aim
    const float Closed = 0.5f; // seconds for which the closed ring stays while it shows how to hit

    [Layout] readonly Rect ball = null!, strikeZone = null!, machine = null!, closing = null!;
    [Layout] readonly SceneObject ballSign = null!, zoneSign = null!;
    [Layout] readonly int slowest, fastest; // km/h
    [Layout] readonly float battingTimeCorrect;

    Vector2 start;
    float passed;
    bool shows;

    public bool BallReleased { get; private set; }
    public Vector2 BallPoint { get; private set; }
    public float BallSpeed { get; private set; }

    /// Relative to the middle of the zone.
    public Vector2 BallPlace => BallPoint * strikeZone.Size;

    public float MoveTime =>
        MathF.Sqrt(Vector2.DistanceSquared(Vector2.Zero, BallPoint * Reach) + ToThePlate * ToThePlate) / (BallSpeed * KilometersAnHour) * Slowed;

    /// Seconds until it is too late to hit.
    public float HitTiming => MoveTime / battingTimeCorrect - passed;

    protected override void OnCreated() => Hide();

    /// The ring keeps closing where the first ball will come, until the ball is released.
    public void ShowHow() => (passed, shows, ballSign.Active, ballSign.Rect.Position) = (0, true, true, EasyPoint * strikeZone.Size);

    /// <param name="easy">The ball has a medium speed, and comes where the ring has shown it.</param>
    public void ReleaseBall(bool easy)
    {
        BallPoint = easy ? EasyPoint : new(Somewhere(-Reach, Reach), Somewhere(-Reach, Reach));
        BallSpeed = easy ? (slowest + fastest) / 2 : Somewhere(slowest, fastest);
        (passed, shows, BallReleased, ball.Object.Active) = (0, false, true, true);
        // The machine is part of the background, which is larger in a wide window.
        ball.ScreenPosition = machine.ScreenPosition;
        start = ball.Position;
        AudioManager.I.PlaySe(Sound.MachinePitch);
        Place();

        static float Somewhere(float from, float to) => from + (to - from) * World.Current.Random.NextSingle();
    }

    protected override void OnFrame()
    {
        if (!BallReleased && !shows) return;
        passed += World.Delta;
        if (shows) Close(1 - passed % (PointSeen + Closed) / PointSeen);
        else if (passed >= MoveTime) Hide();
        else Place();
    }

    public void Hide() => (BallReleased, shows, ball.Object.Active, ballSign.Active, zoneSign.Active) = (false, false, false, false, false);

    /// <param name="open">1 when the white ring appears, 0 when the ball has to be hit.</param>
    void Close(float open) => closing.Scale = new(1 + Wide * Math.Clamp(open, 0, 1));

    // As the ball comes closer, it grows and moves away from the middle of the picture ever faster.
    void Place()
    {
        float away = Far - (Far - Near) * (passed + Ahead) / MoveTime, atPlate = Far - (Far - Near) / battingTimeCorrect;
        ball.Position = Vector2.Lerp(start, strikeZone.Position + BallPlace, (1 / away - 1) / (1 / atPlate - 1));
        ball.Scale = new(atPlate / away);
        ballSign.Active = HitTiming <= PointSeen;
        zoneSign.Active = HitTiming <= HeightSeen && !ballSign.Active;
        zoneSign.Rect.Position = new(0, BallPoint.Y * strikeZone.Height);
        ballSign.Rect.Position = BallPlace;
        Close((HitTiming - Ahead) / (PointSeen - Ahead));
    }
}
