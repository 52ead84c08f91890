using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// Explains why a saved tag no longer counts.
public static class ChallengeTagDialogHelper
{
    /// Removes tags that the school can't choose at the moment, with an explanation for each.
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
