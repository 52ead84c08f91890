/*
 * Wraps the news items that PlayerBroadcastsController holds and BroadcasterCommon counts.
 */
namespace Quorvin.Model;

/// The news.
public class Broadcasts
{
    public List<Broadcast> broadcasts = [];
}
