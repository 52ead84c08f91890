namespace Quorvin.Scene.EnemyOrder;

/// The nine in the order in which they bat.
public sealed class EnemyBattingOrderView : EnemyOrderView
{
    protected override IEnumerable<MatchDetailCharacter?> MembersOf(MatchDetailOrder order) =>
        order.characters.Where(member => member.battingOrder <= MyOrder.StartingMemberOrderMax).OrderBy(member => member.battingOrder);
}
