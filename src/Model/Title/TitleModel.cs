/*
 * Holds the title banners, where null means no list was set.
 */
namespace Quorvin.Model;

public class TitleModel
{
    public List<TitleBanner>? titleBanners;
}
