using Quorvin.Model.Master;

namespace Quorvin.TownMap;

/// Knows which steps of the errands can be done now.
public static partial class QuestOracle
{
    static readonly PerWorld<List<QuestStep>?> NowStepCache = new(() => null);

    /// The errands have changed.
    public static void ClearCache() => NowStepCache.Value = null;
}
