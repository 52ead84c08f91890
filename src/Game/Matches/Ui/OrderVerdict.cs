namespace Quorvin.Match.Game.Ui;

using System.Numerics;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;

/// Shows the result of the player's order for a moment, long enough to read at any speed.
public sealed class OrderVerdict : Component
{
    const float ReadingTime = 1.2f;

    // It mustn't cover the names of the schools or the faces of a scene. During a scene it is between the score and the buttons,
    // or below the button that leads to the end of the match.
    static readonly Vector2 BelowScore = new(0, -66), OverScene = new(-248, 112), BelowButton = new(-248, 33);

    OrderNews? news;
    SceneObject? score;
    Vector2 place;
    double shownAt;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    /// There was enough time to read it.
    public bool IsRead => !IsSeen || World.Time > shownAt + ReadingTime;

    protected override void OnCreated()
    {
        Context.Displays.OrderVerdict = this;
        place = Object.Parent!.Rect.Position;
        Object.Active = false;
    }

    public void Show(OrderNews news)
    {
        this.news = news;
        Get<OrderPlate>()!.Show(news);
        Place();
        Object.Active = false; // the last one may still be visible
        Object.Active = true;
        shownAt = World.Time;
    }

    protected override void OnLateFrame() => Place();      // moves when a scene has opened or closed

    void Place() => Object.Parent!.Rect.Position = place + (score is { ActiveInTree: true } ? BelowScore : !IsOverScene ? default
        : Context.Displays.SpeedHints is { ShowsWayToEnd: true } ? BelowButton : OverScene);

    /// A scene that fills the screen. Others leave this place free.
    static bool IsOverScene => Context.Sequence is { } sequence && (sequence.Nearby.Children.Any(view => view.Active)
        || sequence.CutInParent.AllInChildren<StageSetAnimationController>().Any(scene => scene.Object.Find("sky") is { ActiveInTree: true }));

    /// Becomes a part of the new score, which would otherwise cover it. If the player has already read it, it isn't repeated
    /// there.
    public void JoinScore(OrderPlate plate)
    {
        score = plate.Object.Parent;
        plate.Object.Active = !IsRead;
        if (!IsRead) plate.Show(news!);
        Object.Active = false;
    }

    /// Removed early, because it would seem to be about the next batter.
    public void Leave() => Get<Animator>()!.SetTrigger("Leave");
}
