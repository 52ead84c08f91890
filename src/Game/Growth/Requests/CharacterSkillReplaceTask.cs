/*
 * Sends the chosen skill ids and then applies the same ids to the player's own card, because the
 * request has no typed answer to copy from.
 */
namespace Quorvin.Network;

/// Chooses which of her skills a card uses.
public class CharacterSkillReplaceTask(ulong characterId, int[] newSkillIds) : ApiTask(Post, $"/characters/{characterId}/replace_skills")
{
    public ulong CharacterId => characterId;
    public int[] NewSkillIds => newSkillIds;

    protected override void PrepareRequest() => AddRequestBody("replaceSkillIds", newSkillIds);

    protected override void UpdateModel()
    {
        if (Player.Character.GetCharacterById(characterId) is not { } character) return;
        character.ReplaceSkills(newSkillIds);
        // Comes after the replacement, so that a memorial link with this card is refreshed from
        // her new skills.
        Player.MemorialLink.Data?.memorialLinks?.Find(link => link.LinkUserCharacterId == characterId)?.Refresh();
        character.Evaluation.ReCalculate();
    }
}
