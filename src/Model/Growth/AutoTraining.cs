using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Model;

/// The materials that the game selects for a girl, limited by the club's supplies and budget.
public static class AutoTraining
{
    /// The normal dolls for levels, in each element and size.
    static readonly HashSet<int> AutoSelectableNormalBearMaxProfileIds = [601, 602, 603, 604, 611, 612, 613, 614, 621, 622, 623, 624, 631, 632, 633, 634];

    /// By a girl's lowest rank, from G to A: the maximum total number of pieces after N, R, SR and SSR materials.
    static readonly int[][] PotentialPieces = [[2, 4, 6, 7], [1, 3, 5, 6], [0, 2, 4, 5], [0, 1, 3, 4], [0, 0, 2, 3], [0, 0, 1, 2], [0, 0, 0, 1]];

    const int MostUntrained = 3;

    /// Who leads the team is offered this many levels at once.
    const int LevelsAhead = 10;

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

    /// First for her level and, at the highest one, for her potentials.
    public static List<CharacterMaterial> For(Character girl, Stores? stores = null) =>
        girl.IsMaxLevel() ? ForPotential(girl, stores) : ForLevel(girl, stores: stores);

    /// What she is offered unasked: enough to catch up with the team, or a few levels if she leads it. Where that would be more than
    /// half of all, the others keep theirs: she gets the dolls of her own element, which help her most, or half of what she could
    /// use. Whoever is new has brought those of her element. A single doll of another element is left to the girls who have it.
    public static List<CharacterMaterial> FairShare(Character girl, Stores? stores = null)
    {
        if (girl.IsMaxLevel()) return ForPotential(girl, stores);
        var all = ForLevel(girl, BeyondTeam(girl), WithoutBrought(girl, stores));
        if (LeavesHalf(all, stores)) return all;
        var own = all.FindAll(IsOwn);
        var half = all.ConvertAll(stack => Part(stack, (stack.amount + (IsOwn(stack) ? 1 : 0)) / 2)).FindAll(stack => stack.amount > 0);
        return own.Count > 0 && (LeavesHalf(own, stores) || girl.exp == 0 && Worth(own) > Worth(half)) ? own : half;

        bool IsOwn(CharacterMaterial stack) => stack.CharacterMaster!.element == girl.CharacterMaster!.element;
        int Worth(List<CharacterMaterial> share) => share.Sum(stack => CharacterLevelupExtensions.GetLevelupExp(stack, girl, null) * stack.amount);
    }

    /// The experience that she can still get after she has caught up.
    static int BeyondTeam(Character girl)
    {
        int best = Player.Team.GetCharactersInOrder().Where(other => other.id != girl.id).Select(other => other.level).DefaultIfEmpty().Max();
        return girl.GetTotalExpLevelAt(girl.GetMaxLevel()) - girl.GetTotalExpLevelAt(Math.Min(girl.GetMaxLevel(), Math.Max(best, girl.level + LevelsAhead)));
    }

    /// The selection at the first request: enough for her highest level, or half of it if little would be left for others.
    /// <param name="already">Experience from other materials.</param>
    public static List<CharacterMaterial> Measured(Character girl, int already = 0)
    {
        var all = ForLevel(girl, already, WithoutBrought(girl));
        return LeavesHalf(all) ? all : all.ConvertAll(stack => Part(stack, (stack.amount + 1) / 2));
    }

    /// The dolls that other new girls have brought are kept for them. Of two girls with the same dolls, the newer one surely has hers.
    static Stores WithoutBrought(Character girl, Stores? stores = null)
    {
        var all = stores ?? Stores.Held;
        var newer = Untrained.TakeWhile(other => other.id != girl.id).ToList();
        var older = Untrained.Skip(newer.Count + 1).ToList();
        bool isNew = newer.Count < Untrained.Count();
        return all with { Materials = all.Materials.ConvertAll(stack => Part(stack, Left(stack))) };

        int Left(CharacterMaterial stack)
        {
            int left = Math.Max(0, stack.amount - Brought(newer, stack));
            return Math.Max(isNew ? Math.Min(left, Brought([girl], stack)) : 0, left - Brought(older, stack));
        }

        static int Brought(List<Character> girls, CharacterMaterial stack) =>
            girls.Count(other => DarumaFor(other).id == stack.characterId) * SharedConstants.I.character.broughtDarumas;
    }

    /// The girls who brought dolls and haven't used them yet, the newest first. Girls who were left untrained for long don't count.
    static IEnumerable<Character> Untrained => Player.Character.Characters.Where(girl => girl is { isNew: true, exp: 0, Rarity: RarityEnum.SSR })
        .OrderByDescending(girl => girl.id).Take(MostUntrained);

    /// For whom the club keeps the dolls that aren't chosen: a new girl who brought them, or else the weakest of the line-up, if
    /// possible of the same element.
    public static (Character Girl, CharacterMaterial Dolls)? KeptFor(Character girl, List<CharacterMaterial> chosen)
    {
        var rest = Held(SupplyKind.Levels, Stores.Held.After(chosen, 0)).OrderByDescending(stack => stack.amount).ToList();
        foreach (var other in Untrained.Where(other => other.id != girl.id))
            if (rest.Find(stack => stack.characterId == DarumaFor(other).id) is { } brought)
                return (other, Part(brought, Math.Min(brought.amount, SharedConstants.I.character.broughtDarumas)));
        return rest is [var most, ..] && Player.Team.GetCharactersInOrder().Where(other => other.id != girl.id && !other.IsMaxLevel())
            .MinBy(other => (other.CharacterMaster?.element != most.CharacterMaster!.element, other.level)) is { } weakest ? (weakest, most) : null;
    }

    static bool LeavesHalf(List<CharacterMaterial> chosen, Stores? stores = null) =>
        chosen.Sum(stack => stack.amount) * 2 <= Held(SupplyKind.Levels, stores).Sum(stack => stack.amount);

    /// The missing materials for her highest level, in addition to the selected ones.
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

    /// Materials for her weakest potential. The higher it is, the fewer kinds have an effect.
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

    /// Materials that raise her limits. Only the most common kind, because rarer ones are meant for rarer girls.
    public static List<CharacterMaterial> ForBreaks(Character girl, Stores? stores = null) =>
        Held(SupplyKind.Limits, stores).Where(stack => AutoSelectBearFilterUtil.RarityFilter.Contains(stack.Rarity) && girl.CanExcess(stack))
            .MinBy(stack => stack.Rarity) is { } plainest ? Payable(girl, [Part(plainest, girl.Excesses.ExcessableCount(plainest.amount))], stores) : [];

    /// As many of her duplicates as have an effect, the cheapest first.
    public static List<Character> ForBreaks(Character girl, List<Character> cards) =>
        [.. cards.OrderBy(card => card.Rarity).Take(girl.Excesses.ExcessableCount(MostGirlsFor(girl)))];

    /// Duplicates that raise her limits or, if there are none, spare cards of others for her level.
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

    // A copy, so that the player's own stacks don't change.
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
