/*
 * Sends the requests that change cards, their skills and their limit breaks, and brings the
 * results into the player's local data. The constructor takes the parameters, PrepareRequest adds
 * those that belong in the body, and UpdateModel writes to the shared Player stores. Where an
 * answer doesn't carry the new state, such as for spent items or used-up cards, UpdateModel works
 * it out from the same parameters that were sent.
 */
namespace Quorvin.Network;

static class CharacterHallOfFameExtensions
{
    /// <summary>
    /// Shared by both hall of fame requests. A part that is missing from the answer leaves the
    /// player's data as it is.
    /// </summary>
    public static void Apply(this CharacterHallOfFame answer)
    {
        if (answer.character != null) Player.Character.Update([answer.character]);
        if (answer.item != null) Player.Item.AddOrUpdateItem(answer.item);
    }
}

/// Teaches a card the skill that the hall of fame offers her.
public class CharacterHallOfFameLearnSkillTask(ulong characterId, int skillId)
    : ApiTask<Model.CharacterHallOfFame>(Post, $"/characters/{characterId}/hall_of_fames/learn_skill")
{
    protected override void PrepareRequest() => AddRequestBody("skill_id", skillId);

    protected override void UpdateModel() => Answer?.Apply();
}

/// Takes a card into the hall of fame.
public class CharacterHallOfFameTask(ulong characterId) : ApiTask<Model.CharacterHallOfFame>(Post, $"/characters/{characterId}/hall_of_fames")
{
    protected override void UpdateModel() => Answer?.Apply();
}

/// Loads the skills that cards can learn at the moment.
public class CharacterSkillAcquisitionListTask() : ApiTask<CharacterSkillAcquisitionList>(Get, "/skill_exchanges")
{
    /// <summary>
    /// False while a loaded list is still valid; true when there is none or it has expired.
    /// </summary>
    public override bool Available => Player.CharacterSkillAcquisitionList.Data is null or { IsExpired: true };

    protected override void UpdateModel() => Player.CharacterSkillAcquisitionList.Set(Answer);
}

/// Teaches a card a skill.
/// <param name="consumables">The price. The server knows it, too; here it only updates the player's items.</param>
public class CharacterSkillAcquisitionTask(ulong characterId, int acquisitionSkillId, IEnumerable<CharacterSkillAcquisitionTask.Consumable> consumables)
    : ApiTask<CharacterSkillAcquisitionResult>(Put, $"/characters/{characterId}/skills/{acquisitionSkillId}/exchange")
{
    /// <summary>
    /// Skills above this rarity are tracked as rare too: 3 sends one event, 4 sends two. For an
    /// unknown skill the comparison with null is false, so only the general event goes out.
    /// </summary>
    const int RarestCommonSkill = 3;

    public sealed record Consumable(string type, int id, int amount);

    protected override void UpdateModel()
    {
        if (Answer is not { } result) return;
        if (result.user is { } user) Player.User.Set(new() { user = user });
        if (Player.Character.GetCharacterById(characterId) is { } character && result.character is { } taught)
        {
            // Only the skills are copied into the card that the player holds, so her evaluation
            // has to be calculated again afterwards.
            character.skills = taught.AllSkills;
            character.Evaluation.ReCalculate();
        }
        foreach (var consumable in consumables) Take(consumable);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteCharacterSkillAcquisition);
        if (Master.Skill.Get(acquisitionSkillId)?.rarity > RarestCommonSkill)
            MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteRareSkillBySkillAcquisition);
    }

    static void Take(Consumable consumable)
    {
        // Prices of other kinds are left alone here; only items are counted down.
        if (Item.GetGiftableType(consumable.type) != GiftableType.Item) return;
        if (Player.Item.Data?.GetByItemId(Item.GetItemType(consumable.type), consumable.id) is not { } held)
        {
            Log.Warning($"Nobody has the item that was spent on the skill: {consumable}");
            return;
        }
        if (held.Amount < consumable.amount) Log.Warning($"There were too few of the item that was spent on the skill: {consumable}");
        // Stops at zero: with 3 held and 5 spent, 0 remain and the warning above is logged.
        held.Amount = Math.Max(0, held.Amount - consumable.amount);
    }
}

/// Chooses which of her skills a card uses.
public class CharacterSkillReplaceTask(ulong characterId, int[] newSkillIds) : ApiTask(Post, $"/characters/{characterId}/replace_skills")
{
    protected override void PrepareRequest() => AddRequestBody("replaceSkillIds", newSkillIds);

    protected override void UpdateModel()
    {
        if (Player.Character.GetCharacterById(characterId) is not { } character) return;
        character.ReplaceSkills(newSkillIds);
        // Comes after the skills have been replaced, so that the link is refreshed with the new
        // ones. Without a link to this card nothing happens.
        Player.MemorialLink.Data?.memorialLinks?.Find(link => link.LinkUserCharacterId == characterId)?.Refresh();
        character.Evaluation.ReCalculate();
    }
}

/// Awakens a card, which becomes a different card.
public class CharactersAwakeTask(ulong characterId, int awakeningId, IEnumerable<ulong> characterStuffs)
    : ApiTask<CharactersAwake>(Put, $"/characters/{characterId}/awakenings/{awakeningId}")
{
    public Character? Character => Answer?.character;

    /// <summary>
    /// The sequence is read here and again after the answer, so it must give the same ids both
    /// times.
    /// </summary>
    protected override void PrepareRequest() => AddRequestBody("character_stuffs", characterStuffs);

    protected override void UpdateModel()
    {
        if (Answer?.character is not { } awakened) return;
        // Removal has to come before Update: if the awakened card kept this id, the other order
        // would delete her again.
        Player.Character.Characters.RemoveAll(girl => girl.id == characterId);      // she keeps her links to other cards
        Player.Character.Update([awakened]);
        foreach (ulong id in characterStuffs)
        {
            Player.Character.Remove(id);
            Player.CharacterProfiles.Vacate(id);
        }
        if (Answer.user is { } user) Player.User.Set(new() { user = user });
        foreach (var item in Answer.items ?? []) Player.Item.AddOrUpdateItem(item);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteCharacterAwake);
    }
}

/// Loads the days on which cards gain more experience.
public class CharactersLevelupCampaignTask() : ApiTask<PlayerLevelupCampaign>(Get, "/character/levelup_campaigns")
{
    protected override void UpdateModel() => Player.LevelupCampaign.Set(Answer);
}

/// Raises the level of a card by using up materials.
/// <param name="excesses">How the player has distributed new limit breaks over the values.</param>
public class CharactersLevelupTask(
    ulong characterId, IEnumerable<ulong> characterIds, IEnumerable<CharacterMaterialParam> materials, Dictionary<string, int>? excesses = null)
    : ApiTask<CharactersLevelup>(Put, $"/characters/{characterId}/levelup")
{
    /// <summary>
    /// Copied once and without duplicates, so that the request and the later removal use the same
    /// cards: 7, 7, 9 becomes 7, 9.
    /// </summary>
    readonly List<ulong> stuffs = [.. characterIds.Distinct()];

    public LevelupQuality ResponseLevelupQuality => Answer?.levelupQuality ?? LevelupQuality.Normal;

    /// The number of materials that weren't needed.
    public int Spared => Answer?.spared?.Sum(stack => stack.amount) ?? 0;

    protected override void PrepareRequest()
    {
        AddRequestBody("stuffs", stuffs);
        AddRequestBody("materials", materials);
        // Without new limit breaks the field is left out of the body, not sent as null.
        if (excesses != null) AddRequestBody("excesses", excesses);
    }

    protected override void UpdateModel()
    {
        if (Answer?.character is not { } raised) return;
        Player.Character.Update([raised]);
        foreach (ulong id in stuffs)
        {
            Player.Character.Remove(id);
            Player.CharacterProfiles.Vacate(id);
        }
        // Everything offered is taken first, and the next line gives back what the server spared:
        // with 10 offered and 3 spared, 7 are used up. Leaving out either step would make the
        // local stock wrong.
        CharacterMaterialParam.Take(materials);
        foreach (var rest in Answer.spared ?? []) Player.MaterialCharacter.GetMaterialById(rest.id)?.amount += rest.amount;
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteCharacterLevelup);
    }
}

/// Redistributes the limit breaks of a card, for club budget.
public class CharactersRedoExcessTask(ulong characterId, Excesses? excesses, ulong cost) : ApiTask(Put, $"/characters/{characterId}/redoexcess")
{
    protected override void PrepareRequest()
    {
        if (excesses != null) AddRequestBody("excesses", excesses.ToParam());
    }

    protected override void UpdateModel()
    {
        if (Player.Character.GetCharacterById(characterId) is not { } character) return;
        character.excesses = excesses;
        // The limit breaks have just changed, so her values are refreshed before the memorial
        // links follow her.
        character.RefreshStatus();
        Player.MemorialLink.Follow(characterId);
        if (Player.User.Data?.user?.Copy() is not { } user) return;
        // The cost is unsigned, so no more than the held budget is subtracted: 500 held and a cost
        // of 800 give 0, not a huge number from wrapping round.
        user.clubBudget -= Math.Min(user.clubBudget, cost);
        Player.User.Set(new() { user = user });
    }
}

/// Raises a skill of a card.
/// <param name="withStars">Pays with gems instead of spirit stones.</param>
public class CharactersSkillsTask(ulong characterId, int skillId, int levelTo, bool withStars)
    : ApiTask<CharactersSkills>(Put, $"/characters/{characterId}/skills/{skillId}")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("levelTo", levelTo);
        AddRequestBody("resource", withStars ? 1 : 0);
    }

    protected override void UpdateModel()
    {
        if (Answer is not { } response) return;
        if (Player.User.Data is { } held && response.user != null) held.user = response.user;
        var characters = Player.Character.Characters;
        // Replaces the card at her place, which keeps the order of the list. FindIndex gives -1
        // for a card that isn't held, and she isn't added then.
        if (response.character is { } raised && characters.FindIndex(character => character.id == raised.id) is >= 0 and var place) characters[place] = raised;
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteCharacterSkill);
    }
}
