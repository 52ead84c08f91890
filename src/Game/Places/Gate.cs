namespace Quorvin.GUI;

/// Keeps the widget beside it closed as long as its <see cref="Place"/> isn't open.
public class Gate : Component
{
    /// Hangs at the closed door and says in a word or two when it opens.
    [Layout] readonly SceneObject? soon;

    /// The text with the rank, where it is not the usual one.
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
        soon?.Active = reason != null;
        if (reason != null) soon?.InChildren<Text>()!.Value = reason.Rank > 0 && rankKey != null ? Localize.I.Format(rankKey, reason.Rank) : reason.Tag;
    }
}
