namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

// The nine fielders.
public sealed partial class Figures
{
    public enum DefenseMotion
    {
        Posture, CatchGrounder, CatchLiner, CatchFly, CatchLeftside, CatchRightside,
        CantCatchPosture, CantCatchGrounder, CantCatchLiner, CantCatchFly, CantCatchLeftside, CantCatchRightside,
    }

    const float LastReady = 0.3f, BacksUp = 0.25f, Covers = 0.7f, ComesIn = 8, InReach = 24, PastPitcher = 104;

    // How far an outfielder moves back for a ball, chosen at random. Not at all is twice as likely.
    static readonly float[] ToFence = [-6, 0, 0, 18];

    /// Ways from the mound, and from behind the plate.
    static readonly Vector2 ToBunt = new(64, -62), BeforePlate = new(40, 108);

    /// For a ball on which no runner can advance: up to the end of the grass.
    const float ToInfield = -10;

    FielderPlace[] fielders = [];

    public FielderPlace PlaceOf(Position.Index position) => fielders[position - Position.Index.Pitcher];

    public FielderPlace? FielderOf(PlayerBase? player) => fielders.FirstOrDefault(place => place.Member != null && place.Member.id == player?.memberId);

    public bool ThrowsLeft(Position.Index position) => ThrowsLeft(PlaceOf(position).Member);

    static bool ThrowsLeft(Member? member) => member?.PlayerCharacter?.SkinCharacter?.throwingHand == 1;

    public void ShowDefense(Dictionary<Position.Index, Member> memberDic, DefenseMotion defenseMotion, bool isPlayerTurn, bool isCatch, bool isError,
        Vector2? throwsTo = null, Vector2? chasesTo = null)
    {
        if (defenseMotion == DefenseMotion.Posture) Watched = Depth.Plate;
        foreach (var place in fielders)
        {
            if (!memberDic.TryGetValue(place.Role, out var member)) continue;
            string motion = place.Role == Position.Index.Pitcher && defenseMotion == DefenseMotion.Posture ? "PitcherPosture"
                : MotionAt(place, member, defenseMotion);
            if (defenseMotion is DefenseMotion.Posture or DefenseMotion.CantCatchPosture) Show(place, member, motion, !isPlayerTurn);
            else place.MeetBall(new(place.CloseSpot, Story.BallArrives, motion)
            {
                Arrived = () =>
                {
                    if (isCatch) Se(seCatch);
                    if (isError) Se(seError);
                },
                ThrowsTo = throwsTo, ChasesTo = chasesTo, IsDive = motion is "DefenseCatchDiveLeft" or "DefenseCatchDiveRight",
                Awaits = motion == "DefenseCatchGrounder" ? "DefenseBendsDown" : null,
            });
        }
    }

    /// Some players dive for a ball that passes them, and at the fence they have to jump.
    static string MotionAt(FielderPlace place, Member? member, DefenseMotion motion) => motion switch
    {
        DefenseMotion.CantCatchLeftside when Dives(place) => "DefenseDiveRight",
        DefenseMotion.CantCatchRightside when Dives(place) => "DefenseDiveLeft",
        DefenseMotion.CatchLeftside when place.IsInfielder && Dives(place) => "DefenseCatchDiveRight",
        DefenseMotion.CatchRightside when place.IsInfielder && Dives(place) => "DefenseCatchDiveLeft",
        DefenseMotion.CatchFly when place.IsBackToWall => "DefenseCatchLiner",
        _ => $"{(place.Role == Position.Index.Catcher ? "Catcher" : "Defense")}{(ThrowsLeft(member) ? OtherSide(motion) : motion)}",
    };

    static bool Dives(FielderPlace place) => MathF.Abs(place.Drift.X) > InReach;

    static DefenseMotion OtherSide(DefenseMotion motion) => motion switch
    {
        DefenseMotion.CatchLeftside => DefenseMotion.CatchRightside,
        DefenseMotion.CatchRightside => DefenseMotion.CatchLeftside,
        DefenseMotion.CantCatchLeftside => DefenseMotion.CantCatchRightside,
        DefenseMotion.CantCatchRightside => DefenseMotion.CantCatchLeftside,
        _ => motion,
    };

    /// <param name="order">The group of the fielders' order, if any.</param>
    /// <returns>Whether any fielder has to move.</returns>
    public bool TakePlaces(int? order)
    {
        bool moves = false;
        foreach (var place in Seen(fielders.Where(place => place.IsInfielder || place.IsOutfielder))) moves |= place.TakePlace(order);
        return moves;
    }

    /// After the last out of a win, the fielders run to their pitcher.
    public void Rejoice()
    {
        var pitcher = PlaceOf(Position.Index.Pitcher);
        foreach (var place in fielders)
            if (place is { Object.Active: true, Member: { } member })
            {
                place.Set(member, "DefenseCheer", isAlly: true);
                if (place != pitcher) place.RunToCheer(pitcher);
            }
    }

    /// Varies the points where balls come down.
    public void Scatter(IUsableAtBat atBat)
    {
        if (atBat.GetDefensePlayerForDirection() is not { } position) return;
        var place = PlaceOf(position);
        float side = atBat.GetBallPositionFromDefensePlayerWhenHit() == BallPosition.Right ? -1 : 1;
        if (position <= Position.Index.Catcher)
        {
            // A bunt stays short, so the pitcher or the catcher has to run for it.
            place.Drift = position == Position.Index.Catcher ? BeforePlate * new Vector2(side, 1)
                : atBat.IsSacrificeBunt() ? ToBunt * new Vector2(side, 1) : default;
            return;
        }
        float far = World.Random.NextSingle() * (position is Position.Index.First or Position.Index.Third ? 10 : place.IsOutfielder ? 70 : 34);
        if (position == Position.Index.Center && side < 0) far += PastPitcher;     // otherwise the pitcher would cover her
        // A play that is called a fine play has to look like one; for other balls nobody dives.
        if (place.IsInfielder && atBat.IsCaughtBattingOut()) far = atBat.IsFinePlay() && atBat.IsBesideFielder() ? InReach + 1 : Math.Min(far, InReach);
        place.Drift = new(side * far, place.IsOutfielder ? Math.Min(DepthOf(atBat), ToFence[^1] - (place.Spot - place.Post).Y) : 0);
        if (FieldEye.StaysAway) return;
        if (place.IsOutfielder) place.CloseUp = FieldEye.CloseUp;
        float closeness = place.IsOutfielder ? FieldEye.ClosenessToOutfielder : FieldEye.ClosenessToInfielder;
        // When the ball is hit, the camera arrives before the pictures can be drawn.
        var motion = Sequence.FigureDirector.MotionOf(atBat).Motion;
        Rehearse(place, FielderPlace.RunningMotion(place.CloseSpot - place.Spot));
        Rehearse(place, MotionAt(place, place.Member, motion));
        foreach (var near in Seen(fielders))
        {
            if (near == place || near.Role == Position.Index.Catcher) continue;
            Rehearse(near, WatchingMotion(near, place.CloseSpot));
            var support = SupportSpot(near, atBat, place);
            Rehearse(near, FielderPlace.RunningMotion(support - near.Spot), comesNearer: support.Y < near.Post.Y);
        }

        // A figure that comes closer is drawn in the next size.
        void Rehearse(FielderPlace fielder, string motionName, bool comesNearer = false) => fielder.Rehearse(motionName, place.CloseSpot,
            comesNearer ? Math.Min(closeness * FieldEye.Steps[0], FieldEye.Sharpest) : closeness, isThrown: !place.IsOutfielder);
    }

    /// Fielders turn towards a ball that passes them.
    static string WatchingMotion(FielderPlace place, Vector2 ball) => IsPassed(place, ball) ? "DefenseTurns" : "DefenseReady";

    static bool IsPassed(FielderPlace place, Vector2 ball) => ball.Y > place.Spot.Y + ComesIn;

    /// The distance has to match what the runners do, and no fielder waits at the fence for a ball that drops in front of her.
    float DepthOf(IUsableAtBat atBat) => atBat.HoldsRunners() ? ToInfield
        : ToFence[World.Random.Next(atBat.IsSacrificefly() ? 1 : 0, ToFence.Length - (atBat.IsSingle() ? 1 : 0))];

    /// Fielders who wait at a base for a throw stretch towards it.
    public void ShowReceivers(IUsableAtBat atBat)
    {
        Relay[] relays = [.. Relay.Of(atBat, this)];
        foreach (var (i, relay) in relays.Index())
        {
            var from = i > 0 ? relays[i - 1].Spot : PlaceOf(atBat.GetDefensePlayerForDirection()!.Value).CloseSpot;
            var (receiver, next) = (PlaceOf(relay.Receiver), relays.ElementAtOrDefault(i + 1)?.Spot);
            bool isCatcher = relay.Receiver == Position.Index.Catcher;
            receiver.MeetBall(new(relay.Spot, relay.Arrives, isCatcher ? "CatcherHasPitch" : MotionOf("Stretch"))
            {
                Arrived = SeCatch, ThrowsTo = next, Awaits = isCatcher ? null : MotionOf("Reaches"),
            });

            string MotionOf(string name) => $"{(ThrowsLeft(relay.Receiver) ? "LeftHander" : "Defense")}{name}{(from.X < relay.Spot.X ? "Left" : "Right")}";
        }
    }

    /// All other fielders run to their base, or back up the one with the ball.
    public void ShowSupport(IUsableAtBat atBat)
    {
        if (atBat.GetDefensePlayerForDirection() is not { } first) return;
        var ball = PlaceOf(first).CloseSpot;
        bool isHigh = atBat.Ballistic?.Angle == Ballistic.AngleEnum.Fly;
        Relay[] relays = [.. Relay.Of(atBat, this)];
        foreach (var place in fielders)
        {
            var position = place.Role;
            if (position == first || relays.Any(relay => relay.Receiver == position)) continue;
            if (position == Position.Index.Catcher)
            {
                place.MeetBall(new(place.Spot, Story.CatcherGetsUp, "CatcherWatches"));
                continue;
            }
            string watches = WatchingMotion(place, ball);
            place.MeetBall(new(SupportSpot(place, atBat, PlaceOf(first)), Story.BallIsThrown, watches)
            {
                First = isHigh && position == Position.Index.Pitcher && IsPassed(place, ball) ? "DefensePoints" : watches,
                CheersAt = position == Position.Index.Pitcher && atBat.IsEndOffense() ? Story.EndOf(atBat) : null,
            });
        }
    }

    /// The point to which she runs: her base, or behind the fielder with the ball.
    Vector2 SupportSpot(FielderPlace place, IUsableAtBat atBat, FielderPlace first)
    {
        var ball = first.CloseSpot;
        bool isFar = MathF.Abs(ball.X - place.Spot.X) > Screen.Width / 4;
        Vector2? toCover = place.Role switch
        {
            Position.Index.Pitcher => BackedUpByPitcher(atBat, ball),
            Position.Index.First or Position.Index.Third => place.Bag,
            Position.Index.Second or Position.Index.ShortStop when isFar => SecondBase.Bag,
            _ => null,
        };
        var goal = Vector2.Lerp(place.Spot, toCover ?? ball, toCover == null || place.Role == Position.Index.Pitcher ? BacksUp : Covers);
        // Near the plate, too, the ball is backed up from behind.
        if (toCover == null) goal.Y = MathF.Max(goal.Y, place.Spot.Y - ComesIn);
        // Nobody may run in front of the fielder with the ball.
        float aside = first.Rect.Width;
        if (IsPassed(place, ball) && MathF.Abs(goal.X - ball.X) < aside) goal.X = ball.X + (place.Spot.X < ball.X ? -aside : aside);
        if (place.Role == Position.Index.Pitcher && IsThrownToSecond(atBat)) goal.X = Math.Min(goal.X, BesideSecond);
        return goal;
    }

    bool IsThrownToSecond(IUsableAtBat atBat) => Relay.Of(atBat, this).Any(relay => relay.Place == SecondBase);

    /// Here the pitcher covers neither the fielder at second base nor a runner who slides into it.
    float BesideSecond => SecondBase.Bag.X - (PlaceOf(Position.Index.Pitcher).Rect.Width + SecondBase.Rect.Width) / 2;

    /// Home if a runner may score, otherwise the base that is closer to the ball.
    Vector2 BackedUpByPitcher(IUsableAtBat atBat, Vector2 ball) =>
        atBat.IsOffenceScored() || atBat.HoldsAtThird() ? scoredLeft[0].Spot : ball.X < Depth.Plate.X ? bases[2].Spot : bases[0].Spot;

    /// During the pitch, the fielders bend their knees one after another, and the runners take a longer lead.
    public void ShowTension()
    {
        foreach (var fielder in fielders)
            if (fielder is { Role: > Position.Index.Catcher, Object.Active: true }) fielder.GetReady(World.Random.NextSingle() * LastReady);
        foreach (var (i, runner) in leads.Index())
            if (runner.Object.Active) runner.TakeLead(i + 1 < bases.Length ? bases[i + 1].Spot : home.Spot);
    }

    /// The target of the last throw.
    public Vector2? ThrownTo(IUsableAtBat atBat) => Relay.Of(atBat, this).LastOrDefault()?.Spot;

    public void ShowPitcherPosture(Member? member, bool isPlayerTurn) => Show(PlaceOf(Position.Index.Pitcher), member, "PitcherPosture", !isPlayerTurn);

    public void ShowPitcherPitch(Member? member, bool isPlayerTurn)
    {
        Show(PlaceOf(Position.Index.Pitcher), member, "PitcherPitch", !isPlayerTurn);
        Se(sePitch);
    }

    /// After a strikeout.
    public void CheerPitcher()
    {
        if (PlaceOf(Position.Index.Pitcher) is { Object.Active: true } pitcher) pitcher.PoseLater(Story.BatterHasMissed, "DefenseFist");
    }

    /// The batter hasn't hit the pitch.
    public void ShowCatcherWithPitch(Member? member, bool isPlayerTurn) => Show(PlaceOf(Position.Index.Catcher), member, "CatcherHasPitch", !isPlayerTurn);

    public void ShowCatcherThrow(Member? member, bool isPlayerTurn)
    {
        var place = PlaceOf(Position.Index.Catcher);
        Show(place, member, "CatcherThrow", !isPlayerTurn);
        place.PoseLater(Story.CatcherThrows, "CatcherWatches");
        Se(seThrow);
    }

    public void HideAll() => Hide(places);
}
