namespace Quorvin.Manager;

/// A data library with a single instance. It is loaded on first use, and again after new assets have arrived.
public abstract class DataLibrary<T> where T : DataLibrary<T>, IDataLibrary
{
    static readonly PerWorld<T?> Instance = new(() => null);

    static DataLibrary() => Master.OnAssetBundleUpdated += ClearInstance;

    /// Null when there is no such file.
    public static T? I => Instance.Value ??= DataFiles.Load<T>(T.Path);

    public static void ClearInstance() => Instance.Value = null;
}
