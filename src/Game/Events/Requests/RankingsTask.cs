/*
 * Loads the rankings and leaves them to the caller, without storing them in Player.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class RankingsTask() : ApiTask<Rankings>(Get, "/rankings")
{
    public Rankings? Rankings => Answer;
}
