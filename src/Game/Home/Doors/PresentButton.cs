namespace Quorvin.Scene.MyPage;

/// Counts the presents that wait in their box.
public sealed class PresentButton : CountedButton
{
    protected override int Waiting => Player.Mypage.Data?.mypage?.icon.unreceivedGiftCount ?? 0;
}
