/*
 * Changes the character and values of one link, then repeats the change on the player's own copy,
 * since the request has no typed answer. CreateNecessaryTaskAfterUpdateSkill builds this task when
 * a skill was raised and its rarity still fits, and otherwise a reload of all links.
 */
namespace Quorvin.Network.MemorialLink;

/// Chooses who lends her strength through a link, and which of her skills.
public class MemorialLinkUpdateCharacterTask(ulong memorialLinkId, ulong? linkUserCharacterId, int? value1 = null, int? value2 = null)
    : ApiTask(Put, $"/memorial_links/{memorialLinkId}/update_link_character")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("linkUserCharacterId", linkUserCharacterId);
        // Null and zero both stay out of the body, and UpdateModel stores either as 0.
        if (value1 > 0) AddRequestBody("value1", value1);
        if (value2 > 0) AddRequestBody("value2", value2);
    }

    protected override void UpdateModel()
    {
        if (Player.MemorialLink.GetById(memorialLinkId) is not { } link)
        {
            Log.Error("[MemorialLinkUpdateCharacterTask]更新対象のメモリアルリンクが存在しない");
            return;
        }
        link.LinkUserCharacterId = linkUserCharacterId ?? 0;
        link.value1 = value1 ?? 0;
        if (!link.IsPhotoLink) link.value2 = value2 ?? 0;
        link.CheckExcessAndRefreshLevel();
        Player.MemorialLink.OnUpdate(link.BaseCharacter);
    }

    /// What the links need after a card's skill has turned into another.
    public static ApiTask CreateNecessaryTaskAfterUpdateSkill(Model.Master.Skill before, Model.Master.Skill after, Model.MemorialLink link)
    {
        bool raised = before.skillTreeId == after.skillTreeId && before.level < after.level;
        if (!raised || !link.CheckRarityCanBeSet(after.rarity)) return new MemorialLinkTask();
        return new MemorialLinkUpdateCharacterTask(link.id, link.LinkUserCharacterId, Follow(link.value1), Follow(link.value2));

        // With before.id 10 and after.id 11, a value of 10 becomes 11 and 25 stays 25.
        int Follow(int skill) => skill == before.id ? after.id : skill;
    }
}
