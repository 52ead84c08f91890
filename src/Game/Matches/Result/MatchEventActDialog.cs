namespace Quorvin.Dialog;

/// Celebrates the school's new rank, and tells that its stamina is back.
public sealed class MatchEventActDialog : DialogBase<MatchEventActDialog, MatchEventActDialog.Argument, bool>
{
    public sealed record Argument(int RankBefore, int MostStaminaBefore, User After);

    [Layout] readonly Text textRankBefore = null!, textRankAfter = null!, bodyText = null!;

    public override void Show(Argument argument)
    {
        (textRankBefore.Value, textRankAfter.Value) = ($"{argument.RankBefore}", $"{argument.After.youthRank}");
        bodyText.Value = Localize.I.Get("ActRecoveryMatchResultYouthRankUp");
        if (argument.MostStaminaBefore < argument.After.actMax) bodyText.Value = $"{Localize.I.Get("ActMaxUpMatchResultYouthRankUp")}\n{bodyText.Value}";
    }
}
