/*
 * Checks whether a card meets the excesses and the trust that a skill asks for; Valid needs both.
 * Excesses are counted on the card, while trust comes from the player's profile for her. The table
 * finds a condition by the id of a card's skill row, not by the skill's id.
 */
namespace Quorvin.Model.Master;

/// The condition under which a card can learn a skill.
[MasterTable("character_skill_conditions")]
public class CharacterSkillCondition : MasterRecord
{
    public int characterSkillId;
    /// <summary>
    /// Compared before the level: rank 2 with level 5 is met by rank 3 with level 1, but not by
    /// rank 2 with level 4.
    /// </summary>
    public int trustRank;
    public int trustLevel;
    public int excessCount;

    public bool HasTrust => trustRank >= 1 || trustLevel > 0;

    public bool Valid(ICharacter userCharacter) => Valid(userCharacter, userCharacter.GetPlayerCharacterProfile());
    public bool Valid(ICharacter userCharacter, PlayerCharacterProfile? profile) => CheckExcesses(userCharacter) && CheckTrust(profile);

    /// <summary>
    /// A required count of 0 is met by any card.
    /// </summary>
    public bool CheckExcesses(ICharacter userCharacter) => userCharacter.Excesses.Count() >= excessCount;

    public bool CheckTrust(ICharacter userCharacter) => CheckTrust(userCharacter.GetPlayerCharacterProfile());

    // Trust starts at rank 1 and level 1.
    bool CheckTrust(PlayerCharacterProfile? profile) => profile != null
        ? trustRank < profile.trustRank || (trustRank == profile.trustRank && trustLevel <= profile.trustLevel)
        : trustRank <= 1 && trustLevel < 2;
}

public class MasterCharacterSkillConditionController : Table<CharacterSkillCondition>
{
    RowIndex<int, CharacterSkillCondition> Skills => field ??= new(this, row => row.characterSkillId);

    public CharacterSkillCondition? GetByCharacterSkillId(int characterSkillId) => Skills.First(characterSkillId);
}
