namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using SkiaSharp;
using Position = Quorvin.Model.Position;

/// The ball with a trail, and the text with the result of the play.
public sealed class HitBall : Component
{
    const int PointsOfArc = 14;
    const float Tail = 0.12f, TailWidth = 7, TailFollows = 4; // as a share of the wait; at the plate
    const float Smallest = 0.65f, // On the screen, at any distance. A larger ball would cover faces.
         FoulHeight = 120;
    const float FollowsAt = 0.04f, Goodbye = 0.15f, ShortestLabel = 1, LabelOfHit = 1.5f, Glance = 0.8f, PitchedAt = 0.45f, Margin = 12,
        AboveHead = 26, ScoreHeight = 90, BesideMomentum = 330, BesideVerdict = 400, BetweenFireworks = 0.25f;
    const float Readable = 0.8f; // the initial size of the label, as a share of its full size

    // For right-handers, as shares of their height, measured from their feet.
    static readonly Vector2 PitchingHand = new(-0.2f, 0.6f), Mitt = new(-0.23f, 0.3f), CatchersHand = new(0.2f, 0.62f);

    static readonly Vector2 AtPlate = new(640, -540);

    // The points off the screen where foul balls come down.
    static readonly Vector2[] Fouls = [new(-260, -240), new(-160, -330), new(1440, -330), new(1540, -240)];

    [Layout] readonly Polyline[] strokes = null!;
    [Layout] readonly Rect ball = null!, shadow = null!, impact = null!, labelPlace = null!;
    [Layout] readonly ResultPlate label = null!;
    [Layout] readonly Particles[] fireworks = null!;
    [Layout] readonly Particles earth = null!;
    [Layout] readonly FieldEye eye = null!;
    [Layout] readonly RunnerLens lens = null!;

    List<HitBallArc> arcs = [];
    int seen;
    Beat beat = null!;
    IUsableAtBat? labelled;
    Vector2 labelSpot;
    FielderPlace? outfielder;
    bool isPlay, isTold, isOnOrder;
    double labelledAt, labelledUntil;
    Tween? leaving;

    /// The result of the play is visible.
    public bool HasWords => label.Object.ActiveInTree;

    /// The result is still visible, but about to disappear.
    public bool IsLeaving => leaving is { Done: false } && label.Object.ActiveInTree;

    /// The result has just appeared, so there was no time to read it.
    public bool IsUnread => !IsInHurry && label.Object.ActiveInTree && World.Time < labelledAt + Glance;

    /// Whether the text is below this part of the screen.
    public bool HasWordsBelow(Rect part)
    {
        var place = (labelPlace.Position - Middle) * new Vector2(1, -1) * eye.Zoom + Screen.Size / 2;
        return HasWords && Vector2.Abs(place - part.Middle) - (label.Rect.Size + part.Size) / 2 is { X: < 0, Y: < 0 };
    }

    /// Whether the text covers this part of the field.
    public bool HasWordsOver(Rect part) => HasWords && label.Rect.Overlap(part) > 0;

    /// There was enough time to read it.
    public bool IsRead => label.Object.ActiveInTree && World.Time >= labelledAt + Glance;

    protected override void OnCreated()
    {
        Context.Displays.HitBall = this;
        Object.Active = false;
    }

    /// If the ball wasn't hit, only the label is shown, above the plate.
    public void Set(IUsableAtBat atBatCurrent, Figures figures, bool isAlly)
    {
        lens.Close();
        Begin(Trajectory.Of(atBatCurrent, figures),
            atBatCurrent.IsHomeRun() ? Theme.Color("accent.500") : isAlly ? Theme.Color("team.ownSoft") : RivalColor.Of(Theme.Color("team.opponentSoft")));
        (labelled, isPlay, isOnOrder) = (atBatCurrent, true, Context.GameData!.OrderTally.News != null);
        impact.Scale = new(atBatCurrent.IsHomeRun() ? 1.3f : atBatCurrent.IsHit() ? 1.1f : 0.75f);
        figures.Watched = arcs.Find(arc => arc.End >= Story.BallArrives)?.To ?? Depth.Plate;
        labelSpot = figures.LabelPlaceFor(atBatCurrent);
        if (atBatCurrent.Ballistic?.Area == Ballistic.AreaEnum.Outfield && arcs.Find(arc => arc.End >= Story.BallArrives) is { } arrival)
        {
            outfielder = figures.PlaceOf(atBatCurrent.GetDefensePlayerForDirection()!.Value);
            if (eye.Approach(outfielder.CloseSpot, FollowsAt, outfielder, atBatCurrent.IsHomeRun()) && Trajectory.RestOf(atBatCurrent, figures) is { } rest)
                eye.GoAlong(rest);
            if (!FieldEye.IsBrief && atBatCurrent.IsHit())
                lens.Follow(figures.BoxPlaceOf(atBatCurrent.Batter.OrderMember), isAlly, isLeft: labelSpot.X > arrival.To.X);
        }
        else if (arcs.Count > 0 && !atBatCurrent.IsHomeRun() && (atBatCurrent.IsDoublePlay() || !FieldEye.IsBrief))
        {
            var fielder = figures.PlaceOf(atBatCurrent.GetDefensePlayerForDirection()!.Value).CloseSpot;
            // after a squeeze, the runner who scores should be visible
            eye.Follow(fielder, atBatCurrent.IsPlayAtHome() && atBatCurrent.IsOffenceScored() ? fielder : figures.ThrownTo(atBatCurrent) ?? fielder, FollowsAt);
        }
        eye.Leave(atBatCurrent.IsDoublePlay() ? Story.ThrowArrives : Math.Max(Story.BallIsThrown, Story.TellingOf(atBatCurrent)));
    }

    /// From the pitcher's hand to the mitt.
    public void Pitch(Figures figures) =>
        Throw(figures.PlaceOf(Position.Index.Pitcher), Of(Position.Index.Pitcher, PitchingHand, figures),
            figures.PlaceOf(Position.Index.Catcher), Of(Position.Index.Catcher, Mitt, figures), PitchedAt);

    /// A foul ball over the fence beside the field.
    public void Foul() => Begin([new(AtPlate, Trajectory.BatHeight, Fouls[World.Random.Next(Fouls.Length)], 0, FoulHeight, 0, 1)], SKColors.White);

    /// The catcher's throw to a base that is being stolen.
    public void ThrowTo(FigurePlace fielder, Figures figures)
    {
        Throw(figures.PlaceOf(Position.Index.Catcher), Of(Position.Index.Catcher, CatchersHand, figures), fielder, new(0, 0.3f), Story.CatcherThrows);
        eye.Approach(fielder.Spot, Story.CatcherThrows);
    }

    static Vector2 Of(Position.Index position, Vector2 hand, Figures figures) => figures.ThrowsLeft(position) ? hand with { X = -hand.X } : hand;

    void Throw(FigurePlace from, Vector2 hand, FigurePlace to, Vector2 glove, float begin)
    {
        (hand, glove) = (hand * from.Rect.Height, glove * to.Rect.Height);
        Begin([new(from.Spot + new Vector2(hand.X, 0), hand.Y, to.Spot + new Vector2(glove.X, 0), glove.Y, 10, begin, 1)], SKColors.White);
    }

    void Begin(List<HitBallArc> way, SKColor tone)
    {
        leaving?.Kill();
        (arcs, seen, beat, labelled, isPlay, isTold, outfielder) = (way, 0, new(), null, false, false, null);
        foreach (var stroke in strokes)
        {
            (stroke.Color, stroke.EndColor) = (stroke == strokes[0] ? tone.WithAlpha(0x40) : tone, tone);
            stroke.Object.Active = false;
        }
        label.Object.Active = impact.Object.Active = false;
        Get<Group>()!.Alpha = 1;
        Object.Active = true;
        Show();
    }

    /// A result that has only just appeared stays for a moment.
    public void Leave()
    {
        if (!Object.Active) return;
        arcs = [];
        foreach (var stroke in strokes) stroke.Object.Active = false;
        leaving = Get<Group>()!.FadeTo(0, Goodbye).Delay(IsInHurry ? Goodbye : (float)Math.Max(0, labelledUntil - World.Time))
            .Then(() => Object.Active = false);
    }

    /// Removes the text before the next batter comes, because it would seem to be about her.
    public void MakeWay()
    {
        labelledUntil = 0;
        leaving?.Kill();
        Leave();
    }

    /// For scenes that show the same result in larger letters.
    public void HideLabel()
    {
        isTold = true;
        label.Object.Active = false;
    }

    /// The second camera has shown the end of the play.
    public void EndLook() => eye.Cut();

    /// After a change of sides the last out no longer matters.
    public void Clear()
    {
        leaving?.Kill();
        lens.Close();
        Object.Active = impact.Object.Active = false;
    }

    /// The middle of the camera's view.
    Vector2 Middle => new Vector2(Screen.Width, -Screen.Height) / 2 + eye.Place;

    static bool IsInHurry => Sequence.SpeedXTimeUnit == 0;

    protected override void OnFrame() => Show();

    protected override void OnLateFrame() => KeepLabelInSight();        // runs after the camera has moved

    void Show()
    {
        float time = beat.Share;
        int now = arcs.FindLastIndex(arc => time >= arc.Begin);
        for (int i = 0; i <= now; i++) Draw(strokes[i], arcs[i], PartOf(arcs[i], time - Tail + SinceCatch(arcs[i], time) * TailFollows), PartOf(arcs[i], time));
        ball.Object.Active = shadow.Object.Active = now >= 0 && (time < arcs[now].End || arcs[now].ToHeight == 0); // otherwise it is in a glove
        if (now >= 0) Place(arcs[now], PartOf(arcs[now], time));
        if (now > seen) Land(arcs[seen = now]);
        impact.Object.Active = isPlay && arcs.Count > 0 && time < 0.04f;
        if (!isPlay && time >= 1) Object.Active = false; // the ball is in the glove
        if (labelled is not { } play || time < Story.TellingOf(play)) return;
        labelled = null;
        if (play.IsHomeRun() && (play.IsPlayerTurn || !isTold)) Run(Celebrate(play.IsPlayerTurn));
        if (isTold) return;
        if (FieldEye.IsBrief) label.ShowWithBatter(play);
        else label.Show(play);
        labelledAt = World.Time;
        labelledUntil = labelledAt + (play.IsHit() || play.IsOffenceScored() ? LabelOfHit : ShortestLabel);
        World.Arranger.Rebuild(label.Object);
        if ((outfielder == null || play.IsHomeRun()) && Context.Displays.Figures is { } figures) labelSpot = figures.ClearOfHeads(labelSpot, label.Rect.Size);
        if (IsInHurry) return;
        label.Object.CompleteTweens();
        label.Rect.ScaleTo(Readable, Theme.Seconds("reward.pop")).From().Ease(Curve.Parse("pop"));
    }

    /// Raises some dust where the ball bounces.
    void Land(HitBallArc next)
    {
        if (next.FromHeight > 0 || IsInHurry) return;
        earth.Rect.Position = next.From;
        earth.Size = SizeAt(next.From);
        earth.Play();
    }

    /// Fireworks: one for a rival, several for the player's side.
    IEnumerator Celebrate(bool isOwn)
    {
        foreach (var firework in fireworks.Take(isOwn ? fireworks.Length : 1))
        {
            firework.Play();
            yield return Wait.Seconds(BetweenFireworks);
        }
    }

    /// The result of a ball to the outfield is shown above the fielder's head, because the infielders are below her.
    void KeepLabelInSight()
    {
        labelPlace.Scale = new(1 / eye.Zoom);
        Vector2 middle = Middle, reach = (Screen.Size / 2 - new Vector2(Margin) - label.Rect.Size / 2) / eye.Zoom,
            score = new Vector2(0, ScoreHeight) / eye.Zoom;
        var cards = new Vector2(0, eye.KeepsCards ? FieldEye.CardsHeight / eye.Zoom : 0);       // the cards stay visible
        if (outfielder != null)
        {
            labelSpot = outfielder.Rect.Position + new Vector2(0, outfielder.Rect.Height * outfielder.Rect.Scale.Y + AboveHead / eye.Zoom);
            float free = (Screen.Width - label.Rect.Width) / 2;
            labelSpot.X = Math.Max(labelSpot.X, middle.X - (free - BesideMomentum) / eye.Zoom);
            // If there isn't enough room, the text covers the momentum rather than other news.
            if (isOnOrder) labelSpot.X = Math.Min(labelSpot.X, middle.X + (free - RoomForVerdict) / eye.Zoom);
        }
        labelPlace.Position = Vector2.Clamp(labelSpot, middle - reach + cards, middle + reach - score);
    }

    /// The verdict on the order appears before this text is gone, and rarely needs more than the usual room.
    static float RoomForVerdict =>
        Context.Displays.OrderVerdict is { IsSeen: true } verdict ? Math.Max(BesideVerdict, verdict.Rect.Width + 3 * Margin) : BesideVerdict;

    /// The trail soon disappears into the glove, because it would cover the fielder.
    static float SinceCatch(HitBallArc arc, float time) => arc.ToHeight > 0 ? Math.Max(0, time - arc.End) : 0;

    static float PartOf(HitBallArc arc, float time) => Math.Clamp((time - arc.Begin) / (arc.End - arc.Begin), 0, 1);

    void Draw(Polyline stroke, HitBallArc arc, float from, float to)
    {
        stroke.Object.Active = from < to;
        if (from >= to) return;
        Span<Vector2> way = stackalloc Vector2[PointsOfArc];
        for (int i = 0; i < way.Length; i++) way[i] = arc.At(float.Lerp(from, to, i / (PointsOfArc - 1f)));
        stroke.SetPoints(way);
        stroke.Width = TailWidth * SizeAt(arc.Ground(to));
    }

    float SizeAt(Vector2 ground) => Math.Max(Smallest / eye.Zoom, Depth.Growth(AtPlate, ground));

    void Place(HitBallArc arc, float part)
    {
        var ground = arc.Ground(part);
        (ball.Position, ball.Scale) = (arc.At(part), new(SizeAt(ground)));
        (shadow.Position, shadow.Scale) = (ground, ball.Scale);
    }
}
