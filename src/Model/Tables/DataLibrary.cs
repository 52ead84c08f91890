namespace Quorvin.Manager;

/// A data library of which there is one. It is read at its first use, and anew after new assets have come.
public abstract class DataLibrary<T> where T : DataLibrary<T>, IDataLibrary
{
    static readonly PerWorld<T?> Instance = new(() => null);

    static DataLibrary() => Master.OnAssetBundleUpdated += ClearInstance;

    /// Null when there is no such file.
    public static T? I => Instance.Value ??= DataFiles.Load<T>(T.Path);

    public static void ClearInstance() => Instance.Value = null;
}
