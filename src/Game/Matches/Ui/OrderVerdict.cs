namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Model.Master;

/// Says for a moment whether the skipper's order has worked. It can be read at any speed.
public sealed class OrderVerdict : Component
{
    const float ReadingTime = 1.1f;

    [Layout] readonly Text words = null!;
    [Layout] readonly Shape plate = null!;
    [Layout] readonly Image icon = null!;

    /// How much lower it hangs while the new score stands in its place.
    [Layout] readonly float belowScore;

    double shownAt;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    /// There has been time to read it.
    public bool IsRead => !IsSeen || World.Time > shownAt + ReadingTime;

    protected override void OnCreated()
    {
        Context.Displays.OrderVerdict = this;
        Object.Active = false;
    }

    /// Praise is for what the order aims at, and hard words are for what has been lost. Luck that came another way is only named.
    public void Show(Tactic order, IUsableAtBat atBat)
    {
        bool hasWorked = atBat.HasHelped(order) == true;
        string? mishap = atBat.MishapOf(order);
        string verdict = hasWorked ? "MatchFieldOrderWorked"
            : mishap == null && atBat.HasGoneWell() ? "MatchFieldOrderBeside"
            : atBat.HasFailed(order) ? "MatchFieldOrderFailed"
            : atBat.IsPlayerTurn ? "MatchFieldOrderNext" : "MatchFieldOrderReached";
        words.Value = Localize.I.Format(verdict, order.title, mishap != null ? Localize.I.Get(mishap) : ResultPlate.WordsFor(atBat));
        icon.Picture = IconAtlasManager.I.GetTacticsIcon(order.groupId);
        plate.Fill = Theme.Colour(hasWorked ? "accent.500" : "ink.navy");
        words.Colour = icon.Colour = Theme.Colour(hasWorked ? "ink.text" : "ink.textOnDark");
        Object.Active = false; // the one before may still be seen
        Object.Active = true;
        shownAt = World.Time;
    }

    protected override void OnFrame()
    {
        if (IsSeen) Rect.Position = Rect.Position with { Y = World.Scenes.Find<ScoreController>() != null ? -belowScore : 0 };
    }

    /// The next batter would seem to be meant.
    public void Leave() => Get<Animator>()!.SetTrigger("Leave");
}
