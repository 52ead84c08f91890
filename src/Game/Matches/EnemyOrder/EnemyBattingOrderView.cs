namespace Quorvin.Scene.EnemyOrder;

/// The nine starters in their batting order.
public sealed class EnemyBattingOrderView : EnemyOrderView
{
    protected override IEnumerable<MatchDetailCharacter?> MembersOf(MatchDetailOrder order) =>
        order.characters.Where(member => member.battingOrder <= MyOrder.StartingMemberOrderMax).OrderBy(member => member.battingOrder);
}
