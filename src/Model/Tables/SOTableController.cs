/*
 * Connects a table to the asset updates: the constructor subscribes Reset, which drops the rows,
 * and Load supplies them again through MasterTableFile. Enumeration goes through ObjectList.
 */
using System.Collections;
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A master table that comes with the assets, and anew after every download.
public abstract class SOTableController<TModel, TContainer> : MasterModelController<TModel>, IEnumerable<TModel>
    where TModel : class, IMasterRecordKey, new() where TContainer : ArrayContainer<TModel>
{
    /// <summary>
    /// The event holds a reference to the table from here on, so it stays reachable as long as the
    /// subscription exists. The virtual Reset of a derived class is what gets called.
    /// </summary>
    protected SOTableController() => Manager.Master.OnAssetBundleUpdated += Reset;

    public string ResourcePath => "Master/" + typeof(TModel).Name;

    /// <summary>
    /// For a row type named Competition this is "Master/Competition/competitionTable".
    /// </summary>
    public string AssetPath => $"{ResourcePath}/{char.ToLowerInvariant(typeof(TModel).Name[0])}{typeof(TModel).Name[1..]}Table";

    public virtual void Reset()
    {
        Clear();
        Log.Info($"[{GetType().Name}] マスターデータをリセットしました。");
    }

    /// <summary>
    /// An exception and a missing result both end in a logged error and null; only the exception
    /// adds a reason. The rows are copied into a new list.
    /// </summary>
    protected override List<TModel>? Load()
    {
        string reason = "";
        try
        {
            if (MasterTableFile.Load<TModel>() is { } rows) return [.. rows];
        }
        catch (Exception e)
        {
            reason = $" {e.Message}";
        }
        Log.Error($"[{GetType().Name}] マスターデータコンテナを読み込めませんでした。{reason}");
        return null;
    }

    public IEnumerator<TModel> GetEnumerator() => ObjectList.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
