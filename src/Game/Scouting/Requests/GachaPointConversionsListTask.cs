using Quorvin.Model;

namespace Quorvin.Network;

/// The cards to be had for scout points.
public class GachaPointConversionsListTask(uint pointId) : ApiTask<GachaPointConversions>(Get, $"/gacha/points/{pointId}/conversions")
{
    public GachaPointConversions? Conversions => Answer;
}
