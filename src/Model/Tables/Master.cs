using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

/// The tables of the game's design. Each feature adds its own. A thread that answers for a server sees the server's.
public static partial class Master
{
    /// New tables have come. Whoever remembers something of the old ones lets go of it.
    public static event Action? OnAssetBundleUpdated;

    public static void NotifyAssetBundleUpdated()
    {
        Rulebook.Current.Reset();
        OnAssetBundleUpdated?.Invoke();
    }

    static Table<T> Rows<T>() where T : class, IMasterRecordKey, new() => Of<Table<T>>();

    static T Of<T>() where T : Table, new() => Rulebook.Current.Table<T>();
}
