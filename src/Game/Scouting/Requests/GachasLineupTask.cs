using Quorvin.Model;

namespace Quorvin.Network;

/// Who may come, and how likely.
public class GachasLineupTask(int gachaId) : ApiTask<GachaLineup>(Get, $"/gachas/{gachaId}/lineup")
{
    public GachaLineup? GachaLineup => Answer;
}
