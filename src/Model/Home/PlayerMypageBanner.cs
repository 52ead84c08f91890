/*
 * Wraps the banners of the home screen in a list that starts empty.
 */
namespace Quorvin.Model;

public class PlayerMypageBanner
{
    public List<MypageBanner> mypageBanners = [];
}
