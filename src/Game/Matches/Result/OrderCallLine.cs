using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Dialog;

/// An order in the list of a match: the chance on its card, the play after it, and the result. It is golden if the order paid
/// off, and pale if only the play was a success. For a change of players, it shows the new player's results.
public sealed class OrderCallLine : Component
{
    [Layout] readonly Text inning = null!, title = null!, play = null!, outcome = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Shape plate = null!;

    public void Show(OrderCall call)
    {
        string turn = Localize.I.Format(call.IsTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", call.Inning);
        inning.Value = call.IsChange ? Localize.I.Format("MatchResultOrdersChange", turn)
            : call.Promise is { } promise ? Localize.I.Format("MatchResultOrdersPromise", turn, promise.Aim.Hope, promise.After) : turn;
        (icon.Picture, title.Value) = (IconAtlasManager.I.GetTacticsIcon(call.Order.groupId), call.Order.title);
        string who = call.OnMound?.TeamCharacter?.Character?.ProfileMaster?.lastName ?? (call.Play == null ? "" : NameIn(call));
        string deed = call.OnMound is { } day ? Localize.I.Format("MatchResultOrdersMound", day.InningsInWords, day.RunsAllowed)
            : call.Play == null ? "" : DeedIn(call);
        (play.Value, outcome.Value) = call.IsChange ? (who, deed)
            : (deed == "" ? who : Localize.I.Format("MatchFieldBrief", who, deed), call.Verdict);
        plate.Object.Active = outcome.Value != "";
        plate.Fill = Theme.Color(call.HasPaidOff || call.IsChange && call.HasWorked ? "accent.500" : call.HasWorked ? "accent.100" : "chalk.line");
    }

    // A pick-off throw has nothing to do with the batter.
    static string NameIn(OrderCall call) => call.Order.groupId != TacticGroup.PickOffThrow ? (call.Play!.BaseStealRunner ?? call.Play.Batter).LastName
        : Context.GameData!.rivalTeam.GetMember(call.Play!.Before().baseSituation.firstMemberId)?.PlayerCharacter?.ProfileMaster?.lastName ?? "";

    static string DeedIn(OrderCall call) => call.Order.groupId != TacticGroup.PickOffThrow ? ResultPlate.WordsFor(call.Play!)
        : Localize.I.Get(call.Play!.IsCaughtLeaning() ? "MatchDuelGridPickOff" : "MatchCutinSafe");
}
