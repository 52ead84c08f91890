namespace Quorvin.Model;

public partial class CharacterStory
{
    public int characterId; // 0 for a card that the player has not
    public List<Story> stories = [];

    public partial class Story
    {
        public int id;
        public uint episodeId;
        public int state;
        public Reward? reward;

        public enum State { Revealed, Unread, Read }
    }

    public partial class Reward
    {
        public uint giftableId;
        public string giftableType = "";
        public uint quantity;
    }
}
