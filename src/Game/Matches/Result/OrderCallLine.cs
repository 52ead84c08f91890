using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Dialog;

/// An order in the list of a match: what it was for, what has become of its at-bat, golden when that was its merit. A play that took its course without it stays pale.
public sealed class OrderCallLine : Component
{
    [Layout] readonly Text inning = null!, title = null!, batter = null!, outcome = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Shape plate = null!;

    public void Show(OrderCall call)
    {
        string turn = Localize.I.Format(call.IsTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", call.Inning), aim = $"MatchResultOrdersAim{call.Order.groupId}";
        inning.Value = Localize.I.Format(call.IsChange ? "MatchResultOrdersChange" : Localize.I.HasKey(aim) ? aim : call.IsOwnTurn ? "MatchResultOrdersAimAtBat" : "MatchResultOrdersAimInField", turn);
        (icon.Picture, title.Value) = (IconAtlasManager.I.GetTacticsIcon(call.Order.groupId), call.Order.title);
        var day = call.OnMound;
        plate.Object.Active = call.Play != null || day != null;
        // After a throw to first the batter's turn is another matter.
        if (call.Play is { } play) (batter.Value, outcome.Value) = ((play.BaseStealRunner ?? play.Batter).LastName, call.Order.groupId != TacticGroup.PickOffThrow
            ? ResultPlate.WordsFor(play) : Localize.I.Get(call.HasWorked ? "MatchDuelGridPickOff" : "MatchCutinSafe"));
        if (day != null) (batter.Value, outcome.Value) = (day.TeamCharacter!.Character?.ProfileMaster?.lastName ?? "", Localize.I.Format("MatchResultOrdersMound", day.InningsOnMound, day.RunsAllowed));
        plate.Fill = Theme.Colour(call.HasWorked ? "accent.500" : call.HadNoPart ? "chalk.line" : "ink.navy");
        outcome.Colour = Theme.Colour(call.HasWorked || call.HadNoPart ? "ink.text" : "ink.textOnDark");
    }
}
