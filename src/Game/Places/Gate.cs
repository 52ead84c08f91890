namespace Quorvin.GUI;

/// Keeps the widget beside it closed as long as its <see cref="Place"/> isn't open. It says why when the pointer rests
/// on it, and at once when it is pressed.
public class Gate : Component, IPointerClick
{
    /// Hangs at the closed door and says in a word or two when it opens.
    [Layout] readonly SceneObject? soon;

    /// A small door has room for a rank only, in this text.
    [Layout] readonly string? rankKey;

    /// What awaits the player there, if its door has room for it. Until then, how it opens.
    [Layout] readonly Text? note;

    ClosedPlace? closed;
    string? promise;

    /// A path as in links.
    [Layout] public string Place { get; set; } = "";

    protected ViewPath Path => new(Place, isCurrentTitle: false);

    // Ranks rise while a door is in sight, too.
    protected override void OnCreated() => Watch(() => Player.User.User?.youthRank, _ => Look());

    protected override void OnEnabled() => Look();

    public void OnClicked(PointerEvent e) => closed?.Tell(_ => { });        // the hint says the sentence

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
