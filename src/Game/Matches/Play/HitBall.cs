namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using Position = Quorvin.Model.Position;

/// The ball with the way that it has flown, and what became of it.
public sealed class HitBall : Component
{
    const int PointsOfArc = 14;
    const float Near = 26, Far = 12, NearRow = -540, FarRow = -200, Goodbye = 0.15f, PitchedAt = 0.45f;

    static readonly Vector2 Mitt = new(-0.23f, 0);

    [Layout] readonly Polyline[] strokes = null!;
    [Layout] readonly Rect ball = null!, shadow = null!, impact = null!;
    [Layout] readonly ResultPlate label = null!;

    List<HitBallArc> arcs = [];
    Beat beat = null!;
    IUsableAtBat? labelled;
    Tween? leaving;

    protected override void OnCreated()
    {
        Context.GameSequence.HitBall = this;
        Object.Active = false;
    }

    /// Where nobody has hit it there is only the label, over the plate.
    public void Set(IUsableAtBat atBatCurrent, LittleCharacter figures, bool isAlly)
    {
        Begin(Trajectory.Of(atBatCurrent, figures), atBatCurrent.IsHomeRun() ? "accent.500" : isAlly ? "team.ownSoft" : "team.opponentSoft");
        labelled = atBatCurrent;
        label.Rect.Position = figures.LabelPlaceFor(atBatCurrent);
    }

    /// From her hand to the mitt.
    public void Pitch(LittleCharacter figures)
    {
        var (pitcher, catcher) = (figures.PlaceOf(Position.Index.Pitcher), figures.PlaceOf(Position.Index.Catcher));
        float hand = pitcher.Rect.Height * (figures.ThrowsLeft(Position.Index.Pitcher) ? 0.2f : -0.2f);
        Begin([new(pitcher.Spot + new Vector2(hand, 0), pitcher.Rect.Height * 0.6f, catcher.Spot + Mitt * catcher.Rect.Height, catcher.Rect.Height * 0.3f, 10, PitchedAt, 1)], "white");
    }

    void Begin(List<HitBallArc> way, string colour)
    {
        leaving?.Kill();
        (arcs, beat, labelled) = (way, new(), null);
        var tone = Theme.Colour(colour);
        foreach (var stroke in strokes) (stroke.Colour, stroke.EndColour) = (tone.WithAlpha(0x50), tone);
        label.Object.Active = impact.Object.Active = false;
        Get<Group>()!.Alpha = 1;
        Object.Active = true;
        Show();
    }

    /// Those who are in a hurry still see it for a moment.
    public void Leave()
    {
        if (Object.Active) leaving = Get<Group>()!.FadeTo(0, Goodbye).Then(() => Object.Active = false);
    }

    protected override void OnFrame() => Show();

    void Show()
    {
        float time = beat.Share;
        int now = arcs.FindLastIndex(arc => time >= arc.Begin);
        for (int i = 0; i < strokes.Length; i++)
        {
            strokes[i].Object.Active = i <= now;
            if (i == now || i < now && i >= now - 1) Draw(strokes[i], arcs[i], PartOf(arcs[i], time));
        }
        ball.Object.Active = shadow.Object.Active = now >= 0;
        if (now >= 0) Place(arcs[now], PartOf(arcs[now], time));
        impact.Object.Active = labelled != null && arcs.Count > 0 && time < 0.04f;
        if (labelled == null || time < (arcs.Count > 0 ? Story.BallArrives : 0)) return;
        label.Show(labelled);
        label.Rect.Pop();
        labelled = null;
    }

    static float PartOf(HitBallArc arc, float time) => Math.Clamp((time - arc.Begin) / (arc.End - arc.Begin), 0, 1);

    static void Draw(Polyline stroke, HitBallArc arc, float part) =>
        stroke.SetPoints(Enumerable.Range(0, PointsOfArc).Select(i => arc.At(part * i / (PointsOfArc - 1))));

    void Place(HitBallArc arc, float part)
    {
        var ground = arc.Ground(part);
        float size = float.Lerp(Far, Near, Math.Clamp((ground.Y - FarRow) / (NearRow - FarRow), 0, 1));
        (ball.Position, ball.Scale) = (arc.At(part), new(size / Near));
        (shadow.Position, shadow.Scale) = (ground, ball.Scale);
    }
}
