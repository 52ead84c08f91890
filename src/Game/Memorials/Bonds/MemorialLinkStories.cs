using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// Adds the scenes of links to the stories of the cards that have them.
public static class MemorialLinkStories
{
    /// Empty until her stories are loaded.
    public static CharacterStory.Story? Of(Model.MemorialLink link, CharacterMemorialLinkEpisode? scene) => scene == null
        || link.BaseCharacter is not { } card ? null
        : Player.CharacterStory.GetByProfileId(card.CharacterProfileId).characters.Find(stories => stories.characterId == card.characterId)
            ?.stories.Find(story => story.episodeId == scene.episodeId);
}
