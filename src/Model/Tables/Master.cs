using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

/// The tables with the game's data. Each feature adds its own. While a thread answers a server request, it uses the server's tables.
public static partial class Master
{
    /// Raised when new tables have arrived. Caches of table data have to be cleared.
    public static event Action? OnAssetBundleUpdated;

    public static void NotifyAssetBundleUpdated()
    {
        Rulebook.Current.Reset();
        OnAssetBundleUpdated?.Invoke();
    }

    static Table<T> Rows<T>() where T : class, IMasterRecordKey, new() => Of<Table<T>>();

    static T Of<T>() where T : Table, new() => Rulebook.Current.Table<T>();
}
