/*
 * Fills one row of a score board from a single TeamContestScoreLine; Init overwrites each field,
 * so the same row can be filled again.
 */
namespace Quorvin.Scene;

/// A school among the best of its side.
public sealed class TeamContestScoreBoardRankingItem : Component
{
    const int Medals = 3;

    [Layout] readonly Text rank = null!, pointText = null!, schoolNameText = null!, userNameText = null!;
    [Layout] readonly Image characterIcon = null!;
    [Layout] readonly SceneObject medal = null!;

    public void Init(TeamContestScoreLine ranking)
    {
        rank.Value = $"{ranking.rank}";
        medal.Active = ranking.rank <= Medals;
        pointText.Value = $"{ranking.progress:N0}";
        schoolNameText.Value = ranking.FullSchoolName;
        userNameText.Value = ranking.userName;
        // A captain missing from the master data gives a null picture here instead of an
        // exception.
        characterIcon.Picture = Master.Character.Get(ranking.captainCharacterId)?.GetCharacterListSquareSprite(ranking.uniform);
    }
}
