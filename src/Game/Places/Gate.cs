namespace Quorvin.GUI;

/// Keeps the widget beside it closed as long as its <see cref="Place"/> isn't open.
public class Gate : Component
{
    /// Hangs at the closed door and says in a word or two when it opens.
    [Layout] readonly SceneObject? soon;

    /// A small door has room for a rank only, in this text.
    [Layout] readonly string? rankKey;

    ClosedDoor? closed;

    /// A path as in links.
    [Layout] public string Place { get; set; } = "";

    protected ViewPath Path => new(Place, false);

    // Ranks rise while a door is in sight, too.
    protected override void OnCreated() => Watch(() => Player.User.User?.youthRank, _ => Look());

    protected override void OnEnabled() => Look();

    void Look()
    {
        if (Place == "") return;
        var reason = Places.WhyClosed(Path.Place);
        if (reason != null) (closed ??= Object.Add<ClosedDoor>()).Reason = reason;
        else
        {
            closed?.Open();
            closed = null;
        }
        string? tag = rankKey == null ? reason?.Tag : reason is { Rank: > 0 and var rank } ? Localize.I.Format(rankKey, rank) : null;
        soon?.Active = tag != null;
        if (tag != null) soon?.InChildren<Text>()!.Value = tag;
    }
}
