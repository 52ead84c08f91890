/*
 * Defines small dialogs for tests: NoteDialog keeps its hook calls and arguments in Seen in the
 * order they came, and the others add nothing to their base.
 */
namespace Quorvin;

/// Records the hooks that were called.
sealed class NoteDialog : DialogBase<NoteDialog, string, int>
{
    public List<string> Seen { get; } = [];

    public override void Load() => Seen.Add("load");
    public override void Show() => Seen.Add("show");
    public override void Hide() => Seen.Add("hide");
    public override void Unload() => Seen.Add("unload");

    public override void Show(string argument)
    {
        Seen.Add(argument);
        // Closes with the result 7 before Show has returned.
        if (argument == "answer at once") Close(7);
    }
}

sealed class ListDialog : DialogBase<ListDialog>;

sealed class UndrawnDialog : DialogBase<UndrawnDialog, string, int>;
