/*
 * Holds a story's state, episode, optional reward and optional unlock condition. StoryListSuccess
 * has its own Section class, so the namespace decides which one the short name means.
 */
namespace Quorvin.Model;

/// A story that the player can read again.
public partial class Section
{
    public uint id;
    public int state;
    public uint episodeId;
    public Reward? reward;
    public Unlock? unlock;

    public partial class Reward
    {
        public uint giftableId;
        public string giftableType = "";
        public uint quantity;
    }

    public class Rewards
    {
        public Reward? reward;
        public User? user;
    }

    public partial class Unlock
    {
        public int type;
        public uint value1;
        public uint value2;
    }
}
