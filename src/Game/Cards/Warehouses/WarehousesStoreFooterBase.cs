namespace Quorvin.Scene;

/// Chooses members who go to the reserve or come back, limited by the room there.
public abstract class WarehousesStoreFooterBase : CharacterSelectFooter
{
    [Layout] readonly Text warehousesCount = null!;

    /// These refusals need no more than the server's message.
    static readonly List<Reason> HandlingErrorCodes = [Reason.CardInUse, Reason.NoRoom];

    public event Action? OnTaskDone;

    /// The message when there is no more room.
    protected abstract string FullKey { get; }

    /// The number of cards at the destination.
    protected abstract int Count { get; }

    protected abstract int Capacity { get; }

    protected override string WhyNoMore => selector.SelectableCount < SelectableUpperLimit ? Localize.I.Get(FullKey) : base.WhyNoMore;

    protected override void OnCreated()
    {
        base.OnCreated();
        selector.LockedCharacterSelectable = true;
    }

    protected override bool CanSelect(Character character) => PlayerClubLife.I.MayRest(character) && (StoryMembersToo || !character.IsInSuccessOrder());

    protected override bool ConfirmEnable() => selector.SelectedCount > 0 && Count + selector.SelectedCount <= Capacity;

    protected override void UpdateCount()
    {
        selector.SelectableCount = Math.Min(Capacity - Count, SelectableUpperLimit);
        warehousesCount.Value = $"{Count}/{Capacity}";
    }

    protected void Send(ApiTask task, string words) => NetworkManager.I.Connect(new(task)
    {
        OnSuccess = () =>
        {
            PassingNote.Show(Localize.I.Get(words));
            ClearSelectedState();
            OnTaskDone?.Invoke();
        },
        OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
    });

    public override void OnBack() => WarehousesTopScene.ChangeScene();
}
