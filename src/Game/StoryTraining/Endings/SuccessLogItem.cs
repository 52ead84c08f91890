/*
 * Shows one saved log, or an empty slot if there is none. A press only passes the log's number to
 * the callback given to Show; the owner then compares Index with its choice and calls SetSelected.
 */
namespace Quorvin.Success;

/// A slot for a run that can be repeated.
public sealed class SuccessLogItem : Component
{
    [Layout] readonly ExchangeResourcePart resourcePart = null!;
    [Layout] readonly Text index = null!;
    [Layout] readonly SceneObject noDataMask = null!, onSelectFlame = null!;

    /// <summary>
    /// Null for an empty slot, so it equals no selected number.
    /// </summary>
    public int? Index { get; private set; }

    public void Show(UserSuccessLog? log, Action<int> onSelect)
    {
        Index = log?.number;
        index.Value = Localize.I.Format("SuccessLog", log?.number.ToString() ?? "");
        (resourcePart.Object.Active, noDataMask.Active) = (log != null, log == null);
        var button = Get<Button>()!;
        button.Interactable = log != null;
        if (log == null) return;
        resourcePart.SetResource(log.ToExchangeResource());
        button.OnOneClick(() => onSelect(log.number));
    }

    public void SetSelected(bool on) => onSelectFlame.Active = on;
}
