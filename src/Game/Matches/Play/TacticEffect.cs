namespace Quorvin.Match.Game.Play;

/// Shows over somebody's head that an order is for her.
public sealed class TacticEffect : Component
{
    [Layout] readonly Image icon = null!;

    public void Show(int tacticGroupId)
    {
        icon.Picture = IconAtlasManager.I.GetTacticsIcon(tacticGroupId);
        Object.Active = false; // another order begins its movement anew
        Object.Active = true;
    }
}
