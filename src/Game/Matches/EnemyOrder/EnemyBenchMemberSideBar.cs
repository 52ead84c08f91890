/*
 * Looks up one bench member for each seat number, starting right after the last starter, so a seat
 * nobody holds gives null.
 */
namespace Quorvin.Scene.EnemyOrder;

/// The players on the bench.
public sealed class EnemyBenchMemberSideBar : EnemyOrderView
{
    protected override IEnumerable<MatchDetailCharacter?> MembersOf(MatchDetailOrder order) =>
        Enumerable.Range(MyOrder.StartingMemberOrderMax + 1, MyOrder.BenchMemberOrderMax)
            .Select(seat => order.characters.Find(member => member.IsBenchMember && member.battingOrder == seat));
}
