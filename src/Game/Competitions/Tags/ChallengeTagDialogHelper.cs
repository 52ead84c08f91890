using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// Says why a stored tag doesn't count any more.
public static class ChallengeTagDialogHelper
{
    /// Takes off what the school may not choose now, with a word on each.
    public static void TakeOffInvalid(ChallengeTagCollection collection)
    {
        foreach (var tag in collection.Tags.ToList())
            if (ReasonAgainst(tag) is { } reason)
            {
                OkCancelDialog.OpenSimpleDialog(Localize.I.Get("CompetitionChallengeTag"),
                    Localize.I.Format("CompetitionChallengeTagRemoveFormat", Localize.I.Get(reason), tag.GetTagNameDescription()));
                collection.DeleteTag(tag);
            }
    }

    static string? ReasonAgainst(CompetitionChallengeTag tag) => tag.IsLowerClassLimitTag() ? "CompetitionChallengeTagLimitLowerClass"
        : tag.IsUpperClassLimitTag() ? "CompetitionChallengeTagLimitUpperClass"
        : tag.IsInsufficientMatchCountTag() ? "CompetitionChallengeTagInsufficientMatchCount" : null;
}
