namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Game.Ui;

/// On the pitcher's card once she is tired, or hit hard and somebody would do better, with what speaks for that. Also while the match
/// plays: it then glows, and the match stops for the change as soon as it can.
public sealed class TiredPitcherButton : Component, NeoMatchUiGadget
{
    const int HitHard = 4; // runs

    [Layout] readonly Text label = null!, reason = null!;

    TacticsDisplay? orders;
    (ulong Pitcher, ulong Batter) judged;

    TacticsDisplay Orders => orders ??= NeoMatchGadgetController.Get<TacticsDisplay>()[0];

    /// Nothing goes while somebody is about to press it: the step tells what comes next before the play is over.
    public ReloadType ReloadType => ReloadType.Delay;

    /// The player has asked for it, and the match can stop for it now.
    public static bool IsWanted => IsDue && NeoMatchGadgetController.Get<TacticsDisplay>().Any(orders => orders.IsToRelieve);

    protected override void OnCreated()
    {
        Get<Button>().OnOneClick(Press);
        Watch(() => Orders.IsToRelieve, comes => label.Key = comes ? "MatchBenchRelieveComes" : "MatchBenchRelieve");
        Watch(() => Orders.IsToRelieve || reason.Value != "", isWorthIt => Get<ButtonFace>()!.Kind = isWorthIt ? "primary" : "secondary");
    }

    protected override void OnFrame()
    {
        if (Context.Displays.Speed?.HearsThroughScene(Get<Button>()!) == true) Press();
    }

    void Press()
    {
        if (Speed.IsWaiting)
        {
            Orders.Relieve();
            return;
        }
        Orders.IsToRelieve = true;
        if (Context.Sequence?.IsAtBatDecided == false) Speed.Call();    // else the next batter may be one of her own
    }

    public void Reload() => Object.Active = Helps;
    public void OnStop() => Reload();
    public void OnPlay() => Reload();
    public void OnWildView(bool on) => Object.Active = !on && Helps;
    public void OnDramaMode(bool on) => Object.Active = !on && Helps;

    bool Helps
    {
        get
        {
            // The play that brings it about is over. The next batter is the one it is for.
            if (!IsDue || Orders.HasReliefCard || !Object.Active && Context.Sequence!.IsAtBatDecided) return false;
            Judge();
            return reason.Value != "" || Orders.IsToRelieve || OrderOffer.IsPitcherTired && (!Speed.IsWaiting || Orders.Relief != null);
        }
    }

    /// Once for each batter. Where nobody can come in any more, what was true before her turn stays, but not of another pitcher: it may
    /// name the one who has come.
    void Judge()
    {
        var atBat = Context.LogicCore.CurrentInning().atBatInfo;
        var now = (atBat.pitcher.id, atBat.hitter.id);
        if (now == judged) return;
        if (Orders.Relief is { } relief)
        {
            judged = now;
            Say(new OrderOffer(relief, new()).ReasonOnMound);
        }
        else if (now.Item1 != judged.Pitcher) Say("");
    }

    void Say(string words)
    {
        reason.Value = words;
        reason.Object.Parent!.Active = words != "";
    }

    static bool IsDue => Context.Sequence is { DramaViewEnable: false } && HasCause;

    /// Her own pitcher is worn or hit hard, and somebody could follow her.
    public static bool HasCause => !Sequence.Sequence.IsTutorial && !Context.AtBat.IsPlayerTurn
        && Context.LogicCore.CurrentInning().defenceTeam.order.Pitcher() is { } pitcher && (OrderOffer.IsPitcherTired || pitcher.runsAllowed >= HitHard)
        && SubstitutionCandidates.NextPitcher != null;
}
