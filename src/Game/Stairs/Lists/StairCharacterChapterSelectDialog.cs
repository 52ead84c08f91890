using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// Finds the chapters that suit a girl.
public sealed class StairCharacterChapterSelectDialog : DialogBase<StairCharacterChapterSelectDialog, StairCharacterChapterSelectDialog.Argument, bool>
{
    public sealed record Argument(Context Context, Action<uint> OnChapterClicked);
}
