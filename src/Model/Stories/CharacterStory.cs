/*
 * Holds the stories of one card with their reading state and rewards, and looks up the matching
 * master records by id. PlayerCharacterStoryController puts an empty instance in place of a card
 * that the player lacks, which Locked recognises by its id of 0. It also sets a story's state to
 * Read, which lowers NewCount.
 */
namespace Quorvin.Model;

/// The stories of a card.
public class CharacterStory
{
    public int characterId; // 0 for a card that the player doesn't have
    public List<Story> stories = [];

    public bool Locked => characterId == 0;
    public Master.Character? Character => Manager.Master.Character.Get(characterId);

    /// Leaves out stories that this version doesn't know.
    public List<Story> KnownStories => stories.FindAll(story =>
    {
        if (story.Episode == null) Log.ErrorOnce($"[CharacterStory] there is no episode {story.episodeId}");
        return story.Episode != null;
    });

    /// <summary>
    /// Revealed stories are still locked and don't count: the states 0, 1, 1 and 2 give 2.
    /// </summary>
    public int NewCount() => stories.Count(story => story.StateEnum == Story.State.Unread);
    public bool IsNew() => NewCount() > 0;

    public class Story
    {
        public int id;
        public uint episodeId;
        public int state;
        public Reward? reward;

        /// <summary>
        /// The number in state is cast to this enum, so the order of the names must stay.
        /// </summary>
        public enum State { Revealed, Unread, Read }

        public State StateEnum => (State)state;
        public bool Locked => StateEnum == State.Revealed;
        public bool AlreadyRead => StateEnum == State.Read;
        public Master.Episode? Episode => Manager.Master.Episode.Get((int)episodeId);
    }

    public class Reward
    {
        public uint giftableId;
        public string giftableType = "";
        public uint quantity;

        public bool IsStar() => GiftableTypeHelper.IsStar(giftableType, (int)giftableId);
        public bool IsStarPiece() => GiftableTypeHelper.IsStarPiece(giftableType, (int)giftableId);
    }
}
