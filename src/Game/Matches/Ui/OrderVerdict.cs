namespace Quorvin.Match.Game.Ui;

using System.Numerics;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;

/// Says for a moment what has come of the skipper's order. It can be read at any speed.
public sealed class OrderVerdict : Component
{
    const float ReadingTime = 1.2f;

    // The names of both schools stay in sight, and so do the faces of a scene: there it lies between the score and the buttons,
    // or below the one that leads to the end of the match.
    static readonly Vector2 BelowScore = new(0, -66), OverScene = new(-248, 112), BelowButton = new(-248, 33);

    OrderNews? news;
    SceneObject? score;
    Vector2 place;
    double shownAt;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    /// There has been time to read it.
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
        Object.Active = false; // the one before may still be seen
        Object.Active = true;
        shownAt = World.Time;
    }

    protected override void OnLateFrame() => Place();      // once a scene has opened or closed

    void Place() => Object.Parent!.Rect.Position = place + (score is { ActiveInTree: true } ? BelowScore : !IsOverScene ? default
        : Context.Displays.SpeedHints is { ShowsWayToEnd: true } ? BelowButton : OverScene);

    /// One that fills the screen. Others leave this place free.
    static bool IsOverScene => Context.Sequence is { } sequence && (sequence.Nearby.Children.Any(view => view.Active)
        || sequence.CutInParent.AllInChildren<StageSetAnimationController>().Any(scene => scene.Object.Find("sky") is { ActiveInTree: true }));

    /// Goes on as a part of the new score, which would lie over it. What has been read would seem to come again.
    public void JoinScore(OrderPlate plate)
    {
        score = plate.Object.Parent;
        plate.Object.Active = !IsRead;
        if (!IsRead) plate.Show(news!);
        Object.Active = false;
    }

    /// The next batter would seem to be meant.
    public void Leave() => Get<Animator>()!.SetTrigger("Leave");
}
