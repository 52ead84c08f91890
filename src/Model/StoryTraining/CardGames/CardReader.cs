/*
 * Turns Lua tables into the card and partner objects of the game. A card or partner carries only
 * ids for some of its data, so those ids are looked up in the run's starting data. An id that is
 * missing there throws an exception, while a value that isn't a table gives null.
 */
using Quorvin.Lua;
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// Converts cards and partners from the scripts to the objects that the game uses.
public sealed class CardReader(SuccessCardInitialData run)
{
    /// One entry for each slot; null for an empty one.
    public List<ISuccessPlanningCard?>? Cards(LuaValue cards, int slots) => cards.Table is { } table
        ? [.. Enumerable.Range(1, slots).Select(slot => LuaObject.Of(table[slot]) is { } card ? Card(card) : null)]
        : null;

    public ISuccessPlanningCard Card(LuaObject card)
    {
        // Other cards are built from their table alone. A special card needs its full definition
        // from SpecialDeckList.
        if (card.Int("typeCategory") != (int)SuccessPlanningCard.CardTypeCategory.Special) return new NeoSuccessPlanningCard(card);
        // Id and root category must both match.
        var (id, root) = (card.Int("id"), (SuccessPlanningCard.CardRootCategory)card.Int("rootCategory"));
        return new NeoSuccessPlanningCard(run.SpecialDeckList.FirstOrDefault(known => known.id == id && known.rootCategory == root)
            ?? throw new InvalidOperationException("There is no such training card"));
    }

    public List<ISpecialPractice>? Partners(LuaValue partners) =>
        partners.Table == null ? null : LuaObject.List(partners, partner => (ISpecialPractice)new NeoPracticePartner(Encounter(partner), partner));

    /// <summary>
    /// Null when no special practice is given; otherwise the encounter is found through the table's
    /// target.
    /// </summary>
    public ISpecialPractice? Practice(LuaValue mode) =>
        LuaObject.Of(mode) is { } found ? new NeoSpecialPractice(Encounter(found.Child("target")), found) : null;

    PartnerCharacterEncounter Encounter(LuaObject partner) => run.PartnerCharacterEncounters.First(encounter => encounter.id == partner.Int("encountDataId"));
}
