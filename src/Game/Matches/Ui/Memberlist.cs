namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Kind = Quorvin.Match.Game.Constant.Memberlist;
using Position = Quorvin.Model.Position;

/// One of the four line-ups with which a match began: the nine or the bench of either side.
public sealed class Memberlist : Component
{
    [Layout] readonly Kind memberlist;
    [Layout] readonly SceneObject row = null!;

    MemberlistRow[] rows = [];

    bool IsBench => memberlist is Kind.AllyBench or Kind.EnemyBench;
    Team Team => memberlist is Kind.AllyCurrent or Kind.AllyBench ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam;

    protected override void OnCreated() =>
        rows = [.. Enumerable.Range(0, IsBench ? MatchCommon.MemberBenchMax : MatchCommon.MemberCurrentMax).Select(_ => row.Copy<MemberlistRow>(Object))];

    public void SetAllWhenPlayball()
    {
        var inOrder = Team.members.OrderBy(member => member.battingOrder);
        Member[] lineUp = [.. IsBench ? inOrder.Skip(MatchCommon.MemberCurrentMax) : inOrder.Take(MatchCommon.MemberCurrentMax)];
        rows.Fill(lineUp, (row, member) => row.Set(member, PositionOf(member), isPlayed: false));
    }

    /// Somebody else has taken that place, or has left it for good.
    public void Set(int index, Member member, Position.Index position, bool isPlayed)
    {
        rows[index].Set(member, position, isPlayed);
        rows[index].PlayChangeAnimation();
    }

    // On the bench a pitcher is what she is for.
    static Position.Index PositionOf(Member member) => member.position is not (Position.Index.Bench or Position.Index.Pitcher) ? member.position
        : (Position.PitcherTurn)member.pitcherTurn switch
        {
            var turn when turn.HasFlag(Position.PitcherTurn.Starter) => Position.Index.Starting,
            var turn when turn.HasFlag(Position.PitcherTurn.Relief) => Position.Index.Receiver,
            var turn when turn.HasFlag(Position.PitcherTurn.Stopper) => Position.Index.Closer,
            _ => member.position,
        };
}
