using Quorvin.Match.Data;
using Quorvin.Model.Master;

namespace Quorvin.Match.Game.Ui;

/// The name and icon of an order. It is golden if the order has worked.
public sealed class OrderPlate : Component
{
    [Layout] readonly Text words = null!;
    [Layout] readonly Shape plate = null!;
    [Layout] readonly Image icon = null!;

    public void Show(OrderNews news) => Show(news.Order, news.Line, news.IsGood);

    public void Show(Tactic order, string text, bool hasWorked)
    {
        words.Value = text;
        icon.Picture = IconAtlasManager.I.GetTacticsIcon(order.groupId);
        plate.Fill = Theme.Color(hasWorked ? "accent.500" : "ink.navy");
        words.Color = icon.Color = Theme.Color(hasWorked ? "ink.text" : "ink.textOnDark");
    }
}
