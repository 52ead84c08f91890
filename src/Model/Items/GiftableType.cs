/*
 * Lists the reward categories; the default value is Character, not Unknown.
 */
namespace Quorvin.Model;

public enum GiftableType
{
    Character, Item, PointResource, Trophy, EventStory, Unknown, Epithet, TrustPoint, StoryStage, CharacterStory, CharacterVoice, Adventure,
    MemorialPhoto, Capacity,
}
