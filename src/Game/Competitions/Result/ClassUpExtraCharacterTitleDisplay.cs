using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// A girl who appears in the newspaper for being the best in a category.
public sealed class ClassUpExtraCharacterTitleDisplay : Component
{
    [Layout] readonly Image charaImage = null!;
    [Layout] readonly Text title = null!;

    /// Shows the first title whose winner isn't shown yet. Hidden when there is none.
    public void Show(int competitionId, IEnumerable<ClassUpExtraAnimationController.CharacterTitleType> titles, List<int> shown)
    {
        Object.Active = false;
        foreach (var type in titles)
        {
            if (Context.CompetitionResultStore.SelectSpotlightCharacter(competitionId, type) is not { } best
                || shown.Contains(best.characterProfileId)) continue;
            Object.Active = true;
            charaImage.Picture = best.GetCharacterListLargeSprite();
            title.Value = Localize.I.Get($"ClassNewsFor{type}");
            shown.Add(best.characterProfileId);
            return;
        }
    }
}
