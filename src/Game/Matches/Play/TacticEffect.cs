namespace Quorvin.Match.Game.Play;

/// The mark over a figure that an order is for.
public sealed class TacticEffect : Component
{
    [Layout] readonly Image icon = null!;

    public void Show(int tacticGroupId)
    {
        icon.Picture = IconAtlasManager.I.GetTacticsIcon(tacticGroupId);
        Object.Active = false; // restarts the animation for another order
        Object.Active = true;
    }
}
