using System.Reflection;
using Quorvin.Model;

namespace Quorvin.Manager;

/// Master rows that the server hides without new assets.
public static class DataHidingManager
{
    static DataHidingModel? data;

    /// Told once, after the next change of the list.
    public static event Action? OnDataHidingUpdate;

    public static void Set(DataHidingModel? data) => DataHidingManager.data = data;

    public static List<uint> HideIds(Type controllerType) =>
        GetTableNameOf(controllerType) is { } table && data?.GetHideData(table) is { } hiding ? [.. hiding.hideIds] : [];

    public static string? GetTableNameOf(Type controllerType) => controllerType.GetCustomAttribute<MasterTableAttribute>()?.TableName;

    public static void NotifyUpdate()
    {
        var listeners = OnDataHidingUpdate;
        OnDataHidingUpdate = null;
        listeners?.Invoke();
    }
}
