/*
 * Turns a girl at her highest level into the card named by her next awakening, in exchange for
 * materials, club budget and other cards. Awaken makes its checks, then pays, gives up the used
 * cards and swaps the old card for the new one in c.Save.Cards. CheckMembers decides whether the
 * offered cards are free and are exactly the required ones.
 */
namespace Quorvin.LocalServer;

/// Awakens girls, who become the next card of their group and keep their places.
sealed class Awakenings : Feature
{
    public Awakenings()
    {
        Put("/characters/{0}/awakenings/{1}", c => Awaken(c, c.Save.Cards[(ulong)c.Number(0)], c.Number(1), c.Ids("character_stuffs")));
    }

    /// <param name="members">The cards that are used up.</param>
    public static CharactersAwake Awaken(Call c, Character girl, int awakeningId, ulong[] members)
    {
        // After the first awakening there may be a next one, which needs a higher level.
        Refusal.Unless(girl.GetAwakening() is { } next && next.id == awakeningId && girl.IsMaxLevel(), Reason.LevelTooLow);
        var (awakening, user) = (girl.GetAwakening()!, c.Save.User);
        var card = Master.Character.Get(awakening.resultCharacterId)!;
        // Being in a team only stands in the way when the resulting card is rarer than SSR.
        Refusal.Unless(card.Rarity <= RarityEnum.SSR || !new ClubLife(c.Save).IsInTeam(girl), Reason.InLineUp);
        var materials = Master.AwakeningMaterialRequirement.GetByAwakeningId(awakeningId);
        Refusal.Unless(awakening.CanBePaid(materials, ulong.MaxValue, c.Save.Items.items), Reason.NoAwakeningMaterials);
        CheckMembers(c, girl, awakeningId, members);
        Prices.PayBudget(user, awakening.clubBudgetRequirement);
        foreach (var material in materials) Prices.Pay(c, ItemType.AwakeningMaterial, material.awakeningMaterialId, material.amount);
        foreach (ulong id in members) Ties.Leave(c.Save, c.Save.Cards, id);

        var awakened = girl.Awakened(card);
        // The old card goes before the new one comes, so the removal can't hit the new card if
        // both have the same id.
        c.Save.Cards.Remove(girl.id);
        c.Save.Cards.Add(awakened);
        Missions.Count(c, MissionType.Awakening);
        return new()
        {
            character = awakened,
            user = user,
            items = [.. materials.Select(material => Prices.Left(c, ItemType.AwakeningMaterial, material.awakeningMaterialId))],
        };
    }

    /// <summary>
    /// Duplicate ids, the girl herself, unknown cards and girls with a hold drop out of free, and
    /// the shorter count then refuses the request. The rest must match the requirement as a sorted
    /// list: if 101, 101 and 205 are asked, two different cards of 101 and one of 205 are needed,
    /// in any order.
    /// </summary>
    static void CheckMembers(Call c, Character girl, int awakeningId, ulong[] ids)
    {
        IClubLife life = new ClubLife(c.Save);
        var asked = Master.AwakeningCharacterRequirement.GetByAwakeningId(awakeningId).Select(required => required.characterId).Order();
        var free = ids.Distinct().Where(id => id != girl.id).Select(c.Save.Cards.Look).OfType<Character>().Where(member => life.HoldOn(member) == Hold.None)
            .ToList();
        Refusal.Unless(free.Count == ids.Length && free.Select(member => member.characterId).Order().SequenceEqual(asked), Reason.NoAwakeningMembers);
    }
}
