using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Model;

/// What the game picks for a girl out of the club's supplies, no more than the club can pay.
public static class AutoTraining
{
    /// The plain dolls, in each element and size.
    static readonly HashSet<int> AutoSelectableNormalBearMaxProfileIds = [601, 602, 603, 604, 611, 612, 613, 614, 621, 622, 623, 624, 631, 632, 633, 634];

    /// For the lowest rank of a girl, from G to A: up to how many pieces are taken in all when N, R, SR and SSR have had their turn.
    static readonly int[][] PotentialPieces = [[2, 4, 6, 7], [1, 3, 5, 6], [0, 2, 4, 5], [0, 1, 3, 4], [0, 0, 2, 3], [0, 0, 1, 2], [0, 0, 0, 1]];

    public static bool HasAnyForLevels => Held(SupplyKind.Levels).Any();

    public static int LeftForLevels(IEnumerable<CharacterMaterial> chosen) => Held(SupplyKind.Levels).Sum(stack => stack.amount)
        - chosen.Where(stack => stack.CharacterMaster?.SupplyKind == SupplyKind.Levels).Sum(stack => stack.amount);

    /// The doll of her element that a girl of any rarity has use for.
    public static Master.Character DarumaFor(Character girl) => Manager.Master.Character.First(card =>
        card is { SupplyKind: SupplyKind.Levels, Rarity: RarityEnum.R } && card.element == girl.CharacterMaster?.element);

    /// All that the club has for levels doesn't take her to the last one.
    public static bool NeedsMore(Character girl) => !girl.IsMaxLevel()
        && Held(SupplyKind.Levels).Sum(stack => (long)CharacterLevelupExtensions.GetLevelupExp(stack, girl, null) * stack.amount)
            < girl.MissingExperience;

    /// Her level first, and at the last one her potentials.
    public static List<CharacterMaterial> For(Character girl, Stores? stores = null) =>
        girl.IsMaxLevel() ? ForPotential(girl, stores) : ForLevel(girl, stores: stores);

    /// What she is offered unasked. Where she would need more than half of all, the others keep theirs: she gets the dolls of her own element,
    /// which help her most, or half of what she could use. Whoever is new has brought those of her element.
    public static List<CharacterMaterial> FairShare(Character girl, Stores? stores = null)
    {
        var all = For(girl, stores);
        if (girl.IsMaxLevel() || LeavesHalf(all, stores)) return all;
        var (own, half) = (all.FindAll(stack => stack.CharacterMaster!.element == girl.CharacterMaster!.element), HalfOf(all));
        return own.Count > 0 && (LeavesHalf(own, stores) || girl.exp == 0 && Worth(own) > Worth(half)) ? own : half;

        int Worth(List<CharacterMaterial> share) => share.Sum(stack => CharacterLevelupExtensions.GetLevelupExp(stack, girl, null) * stack.amount);
    }

    /// What she gets at the first request: as much as takes her to her last level, or half of it where the others would have little left.
    public static List<CharacterMaterial> Measured(List<CharacterMaterial> all) => LeavesHalf(all) ? all : HalfOf(all);

    static bool LeavesHalf(List<CharacterMaterial> chosen, Stores? stores = null) =>
        chosen.Sum(stack => stack.amount) * 2 <= Held(SupplyKind.Levels, stores).Sum(stack => stack.amount);

    static List<CharacterMaterial> HalfOf(List<CharacterMaterial> all) => all.ConvertAll(stack => Part(stack, (stack.amount + 1) / 2));

    /// What is still missing to her last level, besides what she already gets.
    public static List<CharacterMaterial> ForLevel(Character girl, int already = 0, Stores? stores = null)
    {
        if (girl.IsMaxLevel()) return [];
        int need = girl.MissingExperience - already;
        var allowed = Held(SupplyKind.Levels, stores)
            .Where(stack => AutoSelectableNormalBearMaxProfileIds.Contains(stack.CharacterProfileId)
                && AutoSelectBearFilterUtil.RarityFilter.Contains(stack.Rarity))
            .OrderByDescending(stack => stack.CharacterMaster!.element == girl.CharacterMaster!.element);
        List<CharacterMaterial> stacks =
            [.. AutoSelectBearFilterUtil.HighRarityPrior ? allowed.ThenByDescending(stack => stack.Rarity) : allowed.ThenBy(stack => stack.Rarity)];
        var campaign = Player.LevelupCampaign.Data?.levelupCampaign;
        var worth = stacks.ConvertAll(stack => (CharacterLevelupExtensions.GetLevelupExp(stack, girl, campaign), stack.amount));
        return Payable(girl, LevelupPieces.Choose(need, worth, Training.MostStacks).Zip(stacks, (pieces, stack) => Part(stack, pieces)), stores);
    }

    /// What lifts her weakest potential. The higher that is, the fewer kinds still help.
    public static List<CharacterMaterial> ForPotential(Character girl, Stores? stores = null)
    {
        var lowest = girl.Potential.GetLowestPotentialRank(girl.IsPitcher());
        if (lowest.IsMax()) return [];
        var picked = new List<CharacterMaterial>();
        foreach (var rarity in AutoSelectBearFilterUtil.RarityFilter)
            foreach (var stack in Held(SupplyKind.Potentials, stores).Where(stack => stack.Rarity == rarity && CharacterLevelupExtensions.Helps(stack, girl)))
                picked.Add(Part(stack, Math.Clamp(PotentialPieces[lowest.Value][(int)rarity] - picked.Sum(part => part.amount), 0, stack.amount)));
        return Payable(girl, picked.OrderByDescending(part => part.Rarity), stores);
    }

    /// What takes her beyond her limits. Only the plainest kind: rarer ones are for rarer girls.
    public static List<CharacterMaterial> ForBreaks(Character girl, Stores? stores = null) =>
        Held(SupplyKind.Limits, stores).Where(stack => AutoSelectBearFilterUtil.RarityFilter.Contains(stack.Rarity) && girl.CanExcess(stack))
            .MinBy(stack => stack.Rarity) is { } plainest ? Payable(girl, [Part(plainest, girl.Excesses.ExcessableCount(plainest.amount))], stores) : [];

    /// As many of her second cards as still help her, the cheapest first.
    public static List<Character> ForBreaks(Character girl, List<Character> cards) =>
        [.. cards.OrderBy(card => card.Rarity).Take(girl.Excesses.ExcessableCount(MostGirlsFor(girl)))];

    /// The second cards with which she goes beyond, or else spare ones of others that bring her nearer to her last level.
    public static List<Character> CardsFor(Character girl)
    {
        var breakers = Player.Character.BreakersOf(girl);
        if (breakers.Count > 0) return ForBreaks(girl, breakers);
        var campaign = Player.LevelupCampaign.Data?.levelupCampaign;
        int most = MostGirlsFor(girl), missing = girl.MissingExperience;
        var chosen = new List<Character>();
        foreach (var (card, worth) in Player.Character.SparesAmong(Player.Character.Characters).Where(card => card.id != girl.id)
            .Select(card => (card, Worth: CharacterLevelupExtensions.GetLevelupExp(card, girl, campaign))).OrderBy(spare => spare.card.Rarity)
            .ThenByDescending(spare => spare.Worth))
        {
            if (chosen.Count >= most || missing <= 0) break;
            chosen.Add(card);
            missing -= worth;
        }
        return chosen;
    }

    static int MostGirlsFor(Character girl) => (int)Math.Min(Training.MostGirls, PayablePieces(girl, Stores.Held));

    static ulong PayablePieces(Character girl, Stores stores) => stores.Budget / (ulong)Math.Max(1, girl.GetConsumeClubBudget(1));

    static IEnumerable<CharacterMaterial> Held(SupplyKind kind, Stores? stores = null) =>
        (stores ?? Stores.Held).Materials.Where(stack => stack.amount > 0 && stack.CharacterMaster?.SupplyKind == kind);

    // The player's own stacks stay as they are.
    static CharacterMaterial Part(CharacterMaterial stack, int pieces) => new() { id = stack.id, characterId = stack.characterId, amount = pieces };

    static List<CharacterMaterial> Payable(Character girl, IEnumerable<CharacterMaterial> parts, Stores? stores = null)
    {
        ulong left = PayablePieces(girl, stores ?? Stores.Held);
        var paid = new List<CharacterMaterial>();
        foreach (var part in parts)
        {
            part.amount = (int)Math.Min((ulong)part.amount, left);
            left -= (ulong)part.amount;
            if (part.amount > 0) paid.Add(part);
        }
        return paid;
    }
}
