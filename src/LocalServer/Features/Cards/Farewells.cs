/*
 * Girls and materials are sold in one request, girls first, and both bring club budget and pocket
 * money. A girl must be free to go, and Ties then clears what refers to her; a material only has
 * its stack reduced.
 */
using Quorvin.Network;
using Quorvin.Scene;

namespace Quorvin.LocalServer;

/// Sells girls and materials of the school.
sealed class Farewells : Feature
{
    public Farewells() => Put("/characters/sell", Sell);

    static HomeCharacter Sell(Call c)
    {
        ulong[] ids = c.Ids("stuffs");
        var materials = c.Read<CharacterMaterialParam[]>("materials");
        Refusal.Unless(ids.Length + materials.Length > 0 && ids.Distinct().Count() == ids.Length, Reason.NotPossible);
        foreach (ulong id in ids) Sell(c, id);
        foreach (var material in materials) Sell(c, material);
        // Selling the girl on the home screen puts the captain there, so the game needs the
        // current id.
        return new() { playerHomeCharacterId = c.Save.Mypage.playerHomeCharacterId };
    }

    static void Sell(Call c, ulong id)
    {
        var place = c.Save.PlaceOf(id);
        var girl = place.Look(id)!;
        IClubLife life = new ClubLife(c.Save);
        Refusal.Unless(!life.IsAway(girl), Reason.CardAway);
        Refusal.Unless(life.MayLeave(girl), Reason.CardInUse);
        var card = Master.Character.Get(girl.characterId)!;
        // This removes the card, so the checks and the price lookup have to come before it.
        Ties.Leave(c.Save, place, id);
        Rewards.GiveMoney(c, CharacterSellPrices.GetClubBudget(card, girl.level), (ulong)card.sellPricePocketMoney);
    }

    static void Sell(Call c, CharacterMaterialParam sold)
    {
        var stack = c.Save.Materials.materials?.Find(material => material.id == sold.materialId);
        // A negative amount would enlarge the stack. Entries for the same material are checked one
        // after the other: from a stack of 5, a first 3 passes and a second 3 is refused.
        Refusal.Unless(stack != null && sold.amount >= 0 && sold.amount <= stack.amount, Reason.NotPossible);
        var card = Master.Character.Get(stack!.characterId)!;
        stack.amount -= sold.amount;
        Rewards.GiveMoney(c, (ulong)card.sellPriceClubBudget * (ulong)sold.amount, (ulong)card.sellPricePocketMoney * (ulong)sold.amount);
    }
}
