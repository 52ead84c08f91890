namespace Quorvin.Scene.MyPage;

/// Leads to the news, with the number of unread ones.
public sealed class AnnouncementButton : CountedButton
{
    protected override int Waiting => Player.Mypage.Data?.mypage?.UnreadAnnouncements ?? 0;
}
