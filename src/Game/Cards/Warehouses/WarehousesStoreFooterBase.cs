namespace Quorvin.Scene;

/// Chooses members who go to the reserve or come back, no more than there is room for.
public abstract class WarehousesStoreFooterBase : CharacterSelectFooter
{
    [Layout] readonly Text warehousesCount = null!;

    /// The server's words for these are all that the player needs.
    static readonly List<Reason> HandlingErrorCodes = [Reason.CardInUse, Reason.NoRoom];

    public event Action? OnTaskDone;

    /// Says that there is no room for more.
    protected abstract string FullKey { get; }

    /// How many are there already, where they go.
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
