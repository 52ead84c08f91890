namespace Quorvin.Model;

/// A card that practises at another school.
public partial class Participation
{
    public Friendship? school;
    public List<Reward> rewards = [];
    public int? learnableSkillId;
    public long returnAt; // Unix seconds
    public ulong userCharacterId;

    public class Reward
    {
        public string giftableType = "";
        public int giftableId;
        public int quantity;
    }
}
