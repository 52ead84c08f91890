/*
 * Describes a banner of the home screen and builds the address of its picture.
 */
namespace Quorvin.Model;

public class MypageBanner
{
    public uint id;
    public string title = "";
    public string imagePath = "";
    public string link = "";
    public int priority;

    /// <summary>
    /// The path is stored without its ending: "a" becomes "a_m.png".
    /// </summary>
    public string GetBannerUrl() => GameDefine.BannerUrl($"{imagePath}_m.png");
}
