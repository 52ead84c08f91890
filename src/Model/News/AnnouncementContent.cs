/*
 * Holds one announcement with its texts, banner path, priority and start time.
 */
namespace Quorvin.Model;

public class AnnouncementContent
{
    public int id;
    public string category = "";
    public string bannerImagePath = "";
    public string title = "";
    public string content = ""; // with markup
    public int priority;
    public int startAt; // Unix seconds
}
