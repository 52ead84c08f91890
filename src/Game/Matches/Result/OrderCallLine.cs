using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Dialog;

/// An order in the list of a match: what it was for, what has become of its at-bat, golden when that went well, and beside it what the inning brought until the next one.
public sealed class OrderCallLine : Component
{
    [Layout] readonly Text inning = null!, title = null!, batter = null!, outcome = null!, half = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Shape plate = null!;

    /// <param name="runs">In that half, from then on. Null where the next call tells it.</param>
    public void Show(OrderCall call, int? runs)
    {
        string turn = Localize.I.Format(call.IsTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", call.Inning), aim = $"MatchResultOrdersAim{call.Order.groupId}";
        inning.Value = Localize.I.HasKey(aim) ? Localize.I.Format(aim, turn) : turn;
        (icon.Picture, title.Value) = (IconAtlasManager.I.GetTacticsIcon(call.Order.groupId), call.Order.title);
        var day = call.OnMound;
        plate.Object.Active = call.Play != null || day != null;
        // After a throw to first the batter's turn is another matter.
        if (call.Play is { } play) (batter.Value, outcome.Value) = ((play.BaseStealRunner ?? play.Batter).LastName, call.Order.groupId != TacticGroup.PickOffThrow ? ResultPlate.WordsFor(play)
            : Localize.I.Get(call.HasWorked ? "MatchDuelGridPickOff" : "MatchCutinSafe"));
        if (day != null) (batter.Value, outcome.Value) = (day.TeamCharacter!.Character?.ProfileMaster?.lastName ?? "", Localize.I.Format("MatchResultOrdersMound", day.InningsOnMound, day.RunsAllowed));
        plate.Fill = Theme.Colour(call.HasWorked ? "accent.500" : "ink.navy");
        outcome.Colour = Theme.Colour(call.HasWorked ? "ink.text" : "ink.textOnDark");
        half.Value = day != null || runs == null ? "" : Localize.I.Format($"MatchResultOrdersHalf{(call.IsOwnTurn ? runs > 0 ? "Scored" : "None" : runs > 0 ? "Lost" : "Held")}", runs);
    }
}
