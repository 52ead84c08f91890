/*
 * Writes one leading school into its row of CompetitionResultDialog, with an empty text for a
 * region that isn't known.
 */
namespace Quorvin.Scene.Competition;

public sealed class CompetitionResultRankingItem : Component
{
    [Layout] readonly Text rank = null!, schoolName = null!, local = null!, point = null!;

    public void SetRankUser(CompetitionRankUser user) => (rank.Value, schoolName.Value, local.Value, point.Value) =
        ($"{user.Rank}", user.SchoolNameCompletion(), user.Local?.title ?? "", CompetitionMatch.FormatPoint(user.Point, withSign: false));
}
