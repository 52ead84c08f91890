namespace Quorvin.Scene.MyPage;

/// Leads to the broadcasting room and counts the news that nobody has read.
public sealed class BroadcasterButton : CountedButton
{
    protected override int Waiting => BroadcasterCommon.GetNewCount(Player.Broadcasts.Data);

    protected override void OnCreated() => Watch(() => Player.Broadcasts.Data, _ => UpdateCount());
}
