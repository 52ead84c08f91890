using Quorvin.Model.Master;

namespace Quorvin.Scene.TacticsTree;

/// The cell that lights up in the animation, with the icon and the colors of the new tactic.
public sealed class UnlockedTactic : Component
{
    [Layout] readonly Shape lit = null!;
    [Layout] readonly Image icon = null!;

    public void Show(TacticsDataBase database, TacticNode node)
    {
        lit.Fill = new([Theme.Color(database.GetHeaderColorSetting()[node.categoryId]), Theme.Color(database.GetHeaderDarkColorSetting()[node.categoryId])]);
        icon.Picture = TacticsCommon.IconOf(database, node);
    }
}
