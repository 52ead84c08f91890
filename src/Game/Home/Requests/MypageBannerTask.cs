/*
 * Loads the home screen's banners and stores the answer in Player.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class MypageBannerTask() : ApiTask<PlayerMypageBanner>(Get, "/mypage_banners")
{
    protected override void UpdateModel() => Player.MypageBanner.Set(Answer);
}
