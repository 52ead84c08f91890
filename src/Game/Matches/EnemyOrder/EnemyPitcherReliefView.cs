/*
 * Finds the first member for each pitching turn, or null if nobody has it, and labels the rows
 * with that turn instead of the position on the field.
 */
namespace Quorvin.Scene.EnemyOrder;

/// The starting pitcher, the relievers and the closer.
public sealed class EnemyPitcherReliefView : EnemyOrderView
{
    static readonly Position.Index[] Turns = [Position.Index.Starting, Position.Index.Receiver, Position.Index.Closer];

    protected override IEnumerable<MatchDetailCharacter?> MembersOf(MatchDetailOrder order) =>
        Turns.Select(turn => order.characters.Find(member => member.PitcherPosition == turn));

    protected override Position.Index PositionOf(MatchDetailCharacter member) => member.PitcherPosition;
}
