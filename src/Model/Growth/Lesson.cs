using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A skill that a girl is to be taught. The game shows by it what the server will do.
public sealed class Lesson(ICharacter girl, Master.Skill skill)
{
    public List<SkillFormula> Prices => PricesOf(skill.id);

    public bool IsKnown => girl.AllSkills.Exists(held => held.skillId == skill.id);

    /// The level of it that she has. The higher one takes its place.
    public Skill? Lower =>
        girl.AllSkills.Find(held => !held.isInborn && held.SkillMaster is { } known && known.skillTreeId == skill.skillTreeId && known.level < skill.level);

    /// As she will have it. Without a free slot a new one rests.
    public Skill Learned => new() { skillId = skill.id, active = Lower?.active ?? girl.AvailableSkills.Count < girl.SkillSlots };

    /// She knows it from now on.
    public void Teach()
    {
        var (lower, learned) = (Lower, Learned);
        if (lower != null) girl.AllSkills[girl.AllSkills.IndexOf(lower)] = learned;
        else girl.AllSkills.Add(learned);
    }

    /// Offered at the moment. Without any offers everything counts as such.
    public static bool IsOffered(int skillId) => Player.CharacterSkillAcquisitionList.Data?.skillExchanges is not { Count: > 0 } offers
        || offers.Exists(offer => offer.skillId == skillId);

    /// By the player of this machine.
    public static bool IsAffordable(int skillId) => MissingOf(skillId) == null;

    /// What the player has too little of.
    public static SkillFormula? MissingOf(int skillId) =>
        PricesOf(skillId).Find(price => !GiftableTypeHelper.IsEnough(price.consumableType, price.consumableId, price.consumableAmount));

    public static List<SkillFormula> PricesOf(int skillId) => Manager.Master.SkillFormula.ObjectList.FindAll(row => row.skillId == skillId);
}
