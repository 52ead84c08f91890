namespace Quorvin.Scene.MyPage;

/// Leads to the broadcasting room, with the number of unread news items.
public sealed class BroadcasterButton : CountedButton
{
    protected override int Waiting => BroadcasterCommon.GetNewCount(Player.Broadcasts.Data);

    protected override void OnCreated() => Watch(() => Player.Broadcasts.Data, _ => UpdateCount());
}
