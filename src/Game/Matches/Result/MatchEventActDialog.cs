namespace Quorvin.Dialog;

/// The school has a new rank, and with it more stamina.
public sealed class MatchEventActDialog : DialogBase<MatchEventActDialog, MatchEventActDialog.Argument, bool>
{
    public sealed record Argument(int RankBefore, int RankAfter, string BodyText);

    [Layout] readonly Text textRankBefore = null!, textRankAfter = null!, bodyText = null!;

    public override void Show(Argument argument) =>
        (textRankBefore.Value, textRankAfter.Value, bodyText.Value) = ($"{argument.RankBefore}", $"{argument.RankAfter}", argument.BodyText);
}
