namespace Quorvin.Model;

/// A card that practices at another school.
public class Participation
{
    public Friendship? school;
    public List<Reward> rewards = [];
    public int? learnableSkillId;
    public long returnAt; // Unix seconds
    public ulong userCharacterId;

    /// Zero when she is back.
    public TimeSpan ReturnAtTime() => TimeSpan.FromSeconds(Math.Max(0, returnAt - TimeManager.ClientTimeStamp));

    public Master.Skill? GetLearnedSkill() => learnableSkillId is { } id ? Manager.Master.Skill.Get(id) : null;

    public class Reward
    {
        public string giftableType = "";
        public int giftableId;
        public int quantity;
    }
}
