namespace Quorvin.Scene.EnemyOrder;

/// The nine starters on the field.
public sealed class EnemyFormationView : EnemyOrderView
{
    protected override IEnumerable<MatchDetailCharacter?> MembersOf(MatchDetailOrder order) =>
        order.characters.Where(member => !member.IsBenchMember).OrderBy(member => member.position);
}
