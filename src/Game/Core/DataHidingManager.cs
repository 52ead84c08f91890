using System.Collections;
using System.Reflection;
using Quorvin.Model;

namespace Quorvin.Manager;

/// Master rows that the server hides without new assets.
public static class DataHidingManager
{
    static readonly PerWorld<DataHidingModel?> Held = new(() => null);

    /// Told once, after the next change of the list. Handlers may register again while they run.
    public static event Action? OnDataHidingUpdate;

    public static bool IsValid() => Held.Value?.dataHidings != null;

    public static void Set(DataHidingModel? data) => Held.Value = data;

    public static List<uint> HideIds(Type controllerType) =>
        GetTableNameOf(controllerType) is { } table && Held.Value?.GetHideData(table) is { } hiding ? [.. hiding.hideIds] : [];

    public static string? GetTableNameOf(Type controllerType) => controllerType.GetCustomAttribute<MasterTableAttribute>()?.TableName;

    /// Runs the callback once the list is there and current. Until then <paramref name="content"/> is not shown.
    public static void CheckUpdateModel(Action callBack, SceneObject? content = null)
    {
        if (IsValid() && !Held.Value!.IsCacheExpired())
        {
            callBack();
            return;
        }
        content?.Active = false;
        NetworkManager.I.Connect(new(new DataHidingTask())
        {
            OnSuccess = () =>
            {
                Show();
                NotifyUpdate();
            },
            // What was hidden before will do.
            OnError = error =>
            {
                Log.Error($"error code:{error.Code}");
                Show();
            },
        });

        void Show()
        {
            content?.Active = true;
            callBack();
        }
    }

    /// The same for a step sequence that waits for it.
    public static IEnumerator CheckUpdateModelAsEnumerator()
    {
        yield return Wait.For(done => CheckUpdateModel(done));
    }

    public static void NotifyUpdate()
    {
        var listeners = OnDataHidingUpdate;
        OnDataHidingUpdate = null;
        listeners?.Invoke();
    }
}
