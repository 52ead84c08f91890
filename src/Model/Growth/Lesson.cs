using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A lesson for a girl. The game uses this to preview the server's result.
public sealed class Lesson(ICharacter girl, Master.Skill skill)
{
    public List<SkillFormula> Prices => PricesOf(skill.id);

    public bool IsKnown => girl.AllSkills.Exists(held => held.skillId == skill.id);

    /// A lower level of the skill that she has. The new one replaces it.
    public Skill? Lower =>
        girl.AllSkills.Find(held => !held.isInborn && held.SkillMaster is { } known && known.skillTreeId == skill.skillTreeId && known.level < skill.level);

    /// The skill after the lesson. Without a free slot it is inactive.
    public Skill Learned => new() { skillId = skill.id, active = Lower?.active ?? girl.AvailableSkills.Count < girl.SkillSlots };

    /// Adds the skill to her.
    public void Teach()
    {
        var (lower, learned) = (Lower, Learned);
        if (lower != null) girl.AllSkills[girl.AllSkills.IndexOf(lower)] = learned;
        else girl.AllSkills.Add(learned);
    }

    /// Whether the lesson is available at the moment. Without a list of offers, every lesson counts as available.
    public static bool IsOffered(int skillId) => Player.CharacterSkillAcquisitionList.Data?.skillExchanges is not { Count: > 0 } offers
        || offers.Exists(offer => offer.skillId == skillId);

    /// For the player of this game.
    public static bool IsAffordable(int skillId) => MissingOf(skillId) == null;

    /// The items that the player is missing.
    public static SkillFormula? MissingOf(int skillId) =>
        PricesOf(skillId).Find(price => !GiftableTypeHelper.IsEnough(price.consumableType, price.consumableId, price.consumableAmount));

    public static List<SkillFormula> PricesOf(int skillId) => Manager.Master.SkillFormula.ObjectList.FindAll(row => row.skillId == skillId);
}
