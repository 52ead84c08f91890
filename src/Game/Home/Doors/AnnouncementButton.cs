namespace Quorvin.Scene.MyPage;

/// Leads to the news and counts those that nobody has read.
public sealed class AnnouncementButton : CountedButton
{
    protected override int Waiting => Player.Mypage.Data?.mypage?.UnreadAnnouncements ?? 0;
}
