namespace Quorvin.Scene.MyPage;

/// Shows the number of waiting presents.
public sealed class PresentButton : CountedButton
{
    protected override int Waiting => Player.Mypage.Data?.mypage?.icon.unreceivedGiftCount ?? 0;
}
