using Quorvin.Match.Data;

namespace Quorvin.Dialog;

/// An order in the list of a match, golden when it has worked.
public sealed class OrderCallLine : Component
{
    [Layout] readonly Text inning = null!, title = null!, promise = null!, chance = null!, outcome = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Shape plate = null!;

    public void Show(OrderCall call)
    {
        inning.Value = Localize.I.Format(call.IsTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", call.Inning);
        icon.Picture = IconAtlasManager.I.GetTacticsIcon(call.Order.groupId);
        (title.Value, promise.Value, chance.Value) = (call.Order.title, call.Promise.Aim.ChanceName, $"{call.Promise.After}%");
        bool hasWorked = call.HasWorked == true;
        outcome.Value = call.Outcome;
        plate.Fill = Theme.Colour(hasWorked ? "accent.500" : "ink.navy");
        outcome.Colour = Theme.Colour(hasWorked ? "ink.text" : "ink.textOnDark");
    }
}
