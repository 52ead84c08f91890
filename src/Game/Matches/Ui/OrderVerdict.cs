namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model.Master;

/// Says for a moment whether the skipper's order has worked. It can be read at any speed.
public sealed class OrderVerdict : Component
{
    const float ReadingTime = 1.1f;
    const float BelowScore = -66; // the names of both schools stay in sight

    Action<OrderPlate>? repeat;
    SceneObject? score;
    double shownAt;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    /// There has been time to read it.
    public bool IsRead => !IsSeen || World.Time > shownAt + ReadingTime;

    protected override void OnCreated()
    {
        Context.Displays.OrderVerdict = this;
        Object.Active = false;
    }

    public void Show(Tactic order, IUsableAtBat atBat)
    {
        bool hasWorked = atBat.HasHelped(order) == true;
        string? mishap = atBat.MishapOf(order);
        string verdict = atBat.VerdictOn(order);
        string words = Localize.I.Format(verdict, order.title, mishap != null ? Localize.I.Get(mishap) : ResultPlate.WordsFor(atBat));
        if (hasWorked && IsGreat(atBat)) words = Localize.I.Format("MatchFieldOrderGreat", order.title);
        Get<OrderPlate>()!.Show(order, words, hasWorked);
        // The score names the play itself.
        string? besideScore = hasWorked || mishap != null ? words : verdict == "MatchFieldOrderFailed" ? Localize.I.Format("MatchFieldOrderFailedShort", order.title) : null;
        repeat = besideScore == null ? null : plate => plate.Show(order, besideScore, hasWorked);
        Rect.Position = Rect.Position with { Y = score is { ActiveInTree: true } ? BelowScore : 0 };
        Object.Active = false; // the one before may still be seen
        Object.Active = true;
        shownAt = World.Time;
    }

    /// It has brought a run, or ended the half with runners on.
    static bool IsGreat(IUsableAtBat atBat) => atBat.IsPlayerTurn ? atBat.IsOffenceScored() : atBat.IsEndOffense() && atBat.BeforeGameSituation!.NumOfBaseRunner > 0;

    /// Goes on as a part of the new score, which would lie over it.
    public void JoinScore(OrderPlate plate)
    {
        score = plate.Object.Parent;
        plate.Object.Active = IsSeen && repeat != null;
        if (plate.Object.Active) repeat!(plate);
        Object.Active = false;
    }

    /// The next batter would seem to be meant.
    public void Leave() => Get<Animator>()!.SetTrigger("Leave");
}
