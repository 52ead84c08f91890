namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;

/// The icons of the orders, one for each group.
public static class TacticSpriteCollection
{
    static readonly PerWorld<NamedSpriteCollection> Icons = new(() => new("ui/icons"));

    public static Picture? GetSprite(int tacticGroupId) => Icons.Value.GetSprite($"match_tactic_command_{tacticGroupId:D6}");
}
