namespace Quorvin.Match.Game.Play;

using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// The batted ball, its way and what became of it.
public sealed class HitBall : Component
{
    protected override void OnCreated() => Context.GameSequence.HitBall = this;

    public void Set(IUsableAtBat atBatCurrent, Dictionary<Position.Index, Member> defenseMemberDic, bool isAlly) { }
}
