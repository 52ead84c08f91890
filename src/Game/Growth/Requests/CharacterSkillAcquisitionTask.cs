/*
 * Has the server teach a card a skill and then brings the player's data in line: the user and the
 * card's skills come from the answer, while the stacks are counted down from the caller's list.
 * Without an answer nothing changes, and a missing user or card skips only its own step.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Teaches a card a skill.
/// <param name="consumables">What it costs. The server knows; here it only lowers the player's stacks.</param>
public class CharacterSkillAcquisitionTask(ulong characterId, int acquisitionSkillId, IEnumerable<CharacterSkillAcquisitionTask.Consumable> consumables)
    : ApiTask<CharacterSkillAcquisitionResult>(Put, $"/characters/{characterId}/skills/{acquisitionSkillId}/exchange")
{
    const int RarestCommonSkill = 3;

    public sealed record Consumable(string type, int id, int amount);

    protected override void UpdateModel()
    {
        if (Answer is not { } result) return;
        if (result.user is { } user) Player.User.Set(new() { user = user });
        if (Player.Character.GetCharacterById(characterId) is { } character && result.character is { } taught)
        {
            character.skills = taught.AllSkills;
            // Comes after the skills are replaced, so that the rating counts the new ones.
            character.Evaluation.ReCalculate();
        }
        foreach (var consumable in consumables) Take(consumable);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteCharacterSkillAcquisition);
        // If the master data lacks the skill, the comparison with null is false and only the
        // general event is sent.
        if (Master.Skill.Get(acquisitionSkillId)?.rarity > RarestCommonSkill)
            MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteRareSkillBySkillAcquisition);
    }

    static void Take(Consumable consumable)
    {
        if (Item.GetGiftableType(consumable.type) != GiftableType.Item) return;
        if (Player.Item.Data?.GetByItemId(Item.GetItemType(consumable.type), consumable.id) is not { } held)
        {
            Log.Warning($"アイテムを持っていないのにスキル交換した Param: {consumable}");
            return;
        }
        if (held.Amount < consumable.amount) Log.Warning($"アイテムが足りないのにスキル交換した Param: {consumable}");
        // Stops at zero: with 3 held and 5 to pay, the stack ends at 0 instead of -2.
        held.Amount = Math.Max(0, held.Amount - consumable.amount);
    }
}
