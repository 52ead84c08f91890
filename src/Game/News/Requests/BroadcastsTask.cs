/*
 * Fetches the broadcasts and hands on the answer as BroadcastsResponse.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The news.
public class BroadcastsTask() : ApiTask<Broadcasts>(Get, "/broadcasts")
{
    public Broadcasts? BroadcastsResponse => Answer;
}
