using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The scenes of bonds among the stories of the cards that have them.
public static class MemorialLinkStories
{
    /// Nothing while nobody has asked for her stories.
    public static CharacterStory.Story? Of(Model.MemorialLink link, CharacterMemorialLinkEpisode? scene) => scene == null
        || link.BaseCharacter is not { } card ? null
        : Player.CharacterStory.GetByProfileId(card.CharacterProfileId).characters.Find(stories => stories.characterId == card.characterId)
            ?.stories.Find(story => story.episodeId == scene.episodeId);
}
