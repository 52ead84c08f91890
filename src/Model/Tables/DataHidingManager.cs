using System.Reflection;
using Quorvin.Model;

namespace Quorvin.Manager;

/// Table rows that the server hides, without an update of the assets.
public static class DataHidingManager
{
    static readonly PerWorld<DataHidingModel?> Held = new(() => null);

    /// Runs once, after the next change of the list. Handlers may register again while they run.
    public static event Action? OnDataHidingUpdate;

    /// The list exists and isn't too old.
    public static bool IsCurrent() => IsValid() && !Held.Value!.IsCacheExpired();

    public static bool IsValid() => Held.Value?.dataHidings != null;

    public static void Set(DataHidingModel? data) => Held.Value = data;

    public static List<uint> HideIds(Type rowType) =>
        GetTableNameOf(rowType) is { } table && Held.Value?.GetHideData(table) is { } hiding ? [.. hiding.hideIds] : [];

    public static string? GetTableNameOf(Type rowType) => rowType.GetCustomAttribute<MasterTableAttribute>()?.TableName;

    public static void NotifyUpdate()
    {
        var listeners = OnDataHidingUpdate;
        OnDataHidingUpdate = null;
        listeners?.Invoke();
    }
}
