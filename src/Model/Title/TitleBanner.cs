/*
 * Pairs a banner's picture path with its link, both empty by default.
 */
namespace Quorvin.Model;

public class TitleBanner
{
    public string imagePath = "";
    public string link = "";
}
