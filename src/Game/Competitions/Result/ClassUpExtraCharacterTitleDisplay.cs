using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// Somebody who is in the newspaper for being the best at something.
public sealed class ClassUpExtraCharacterTitleDisplay : Component
{
    [Layout] readonly Image charaImage = null!;
    [Layout] readonly Text title = null!;

    /// Hidden when nobody has earned the title.
    public bool TrySetCompetitionSpot(int competitionId, ClassUpExtraAnimationController.CharacterTitleType type)
    {
        var best = Context.CompetitionResultStore.SelectSpotlightCharacter(competitionId, type);
        Object.Active = best != null;
        charaImage.Picture = best?.GetCharacterListLargeSprite();
        title.Value = Localize.I.Get($"ClassNewsFor{type}");
        return best != null;
    }
}
