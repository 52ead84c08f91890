namespace Quorvin.Scene.EnemyOrder;

/// Who waits on the bench, each on her seat.
public sealed class EnemyBenchMemberSideBar : EnemyOrderView
{
    protected override IEnumerable<MatchDetailCharacter?> MembersOf(MatchDetailOrder order) =>
        Enumerable.Range(MyOrder.StartingMemberOrderMax + 1, MyOrder.BenchMemberOrderMax)
            .Select(seat => order.characters.Find(member => member.IsBenchMember && member.battingOrder == seat));
}
