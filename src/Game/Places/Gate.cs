namespace Quorvin.GUI;

/// Disables the widget beside it until its <see cref="Place"/> is open. The reason appears when the player points at it, and at once when she presses it.
public class Gate : Component, IPointerClick
{
    /// The sign at a locked button, which says briefly when it unlocks.
    [Layout] readonly SceneObject? soon;

    /// The text key for small buttons, which only have room for a rank.
    [Layout] readonly string? rankKey;

    /// A description of the place, if there is room for it. While it is locked, it says how to unlock it.
    [Layout] readonly Text? note;

    ClosedPlace? closed;
    string? promise;

    /// The same path as in links.
    [Layout] public string Place { get; set; } = "";

    protected ViewPath Path => new(Place, isCurrentTitle: false);

    // The rank may rise while the button is visible.
    protected override void OnCreated() => Watch(() => Player.User.User?.youthRank, _ => Look());

    protected override void OnEnabled() => Look();

    public void OnClicked(PointerEvent e) => closed?.Tell(_ => { });        // the hint already shows the sentence

    void Look()
    {
        if (Place == "") return;
        if (Places.Find(Path.Place) == null) Log.ErrorOnce($"'{Object.Name}' leads to '{Place}', but nobody has entered such a place");
        bool was = closed != null;
        closed = Places.WhyClosed(Path.Place);
        if (was || closed != null)
        {
            Get<Selectable>()!.Interactable = closed == null;
            Object.GetOrAdd<Hint>().WhyNot = closed?.Words;
            promise ??= note?.Value ?? "";
            if (promise != "")
                note!.Value = closed is { IsFar: true } ? Localize.I.Format("DoorOpensLater", promise)
                    : closed is { Rank: > 0 and var needed } ? Localize.I.Format("DoorOpens", needed) : promise;
        }
        string? tag = rankKey == null || closed is { IsFar: true } ? closed?.Tag : closed is { Rank: > 0 and var rank }
            ? Localize.I.Format(rankKey, rank) : null;
        soon?.Active = tag != null;
        if (tag != null) soon?.InChildren<Text>()!.Value = tag;
    }
}
