/*
 * Holds one news item; BroadcasterCommon tracks it by id and judges its age by startAt.
 */
namespace Quorvin.Model;

public class Broadcast
{
    public int id;
    public string title = "";
    public string category = "";
    public string kind = "";
    public string content = "";
    public string url = "";
    public string bannerImagePath = "";
    public int priority;
    public int startAt; // Unix seconds
}
