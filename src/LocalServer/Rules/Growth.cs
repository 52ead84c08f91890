/*
 * Converts between level and experience with the rows of GrowthType that share the card's growth
 * type. ExperienceAt goes from level to experience, and Add changes a player's card in place.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Levels and the experience that they take.
static class Growth
{
    /// <summary>
    /// Takes the highest value up to the level, so a gap in the table falls back to the row below,
    /// and no row gives 0.
    /// </summary>
    public static int ExperienceAt(GameContent content, Character card, int level) =>
        Curve(content, card).Where(row => row.level <= level).Select(row => row.exp).DefaultIfEmpty().Max();

    /// Experience beyond the card's last level is lost.
    public static void Add(GameContent content, Model.Character player, int experience)
    {
        if (content.Table<Character>().Find(player.characterId) is not { } card) return;
        int last = content.Constants.character.GetMaxLevel(card.RarityIn(content.Constants.character), player.isHallOfFame);
        // The inner Max protects a card that is already beyond the limit: with a limit of 1000,
        // 990 + 50 becomes 1000, but 1200 + 50 stays 1200.
        player.exp = Math.Min(player.exp + experience, Math.Max(player.exp, ExperienceAt(content, card, last)));
        // The level never falls, even if the curve would give a lower one.
        player.level = Math.Max(player.level, Curve(content, card).Where(row => row.exp <= player.exp && row.level <= last).Select(row => row.level).DefaultIfEmpty(1).Max());
    }

    static IEnumerable<GrowthType> Curve(GameContent content, Character card) => content.Table<GrowthType>().Where(row => row.growthType == card.growthType);
}
