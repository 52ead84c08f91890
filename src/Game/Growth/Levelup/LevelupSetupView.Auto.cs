using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Scene;

// Chooses by itself.
public sealed partial class LevelupSetupView
{
    const int ForLevels = 1, ForPotentials = 2;

    /// The plain dolls, in each element and size.
    static readonly HashSet<int> AutoSelectableNormalBearMaxProfileIds = [601, 602, 603, 604, 611, 612, 613, 614, 621, 622, 623, 624, 631, 632, 633, 634];

    /// For the lowest rank of a girl, from G to A: up to how many pieces are taken in all when N, R, SR and SSR have had their turn.
    static readonly int[][] PotentialPieces = [[2, 4, 6, 7], [1, 3, 5, 6], [0, 2, 4, 5], [0, 1, 3, 4], [0, 0, 2, 3], [0, 0, 1, 2], [0, 0, 0, 1]];

    [Layout] readonly Button autoSelectButton = null!, limitBreakButton = null!, autoSelectPotentialButton = null!;
    [Layout] readonly SceneObject autoSelectFilter = null!;

    static IEnumerable<CharacterMaterial> Held(int kind) =>
        Player.MaterialCharacter.Materials.Where(stack => stack.amount > 0 && stack.CharacterMaster?.combineStuffCharacter == kind);

    void OfferAutomaticSelections()
    {
        bool materials = tabMode == TabMode.Bear;
        autoSelectButton.Object.Active = autoSelectPotentialButton.Object.Active = autoSelectFilter.Active = materials;
        limitBreakButton.Object.Active = !materials;
        if (TargetPlayerCharacter is not { } target) return;
        autoSelectButton.Interactable = !target.IsMaxLevel() && Held(ForLevels).Any();
        autoSelectPotentialButton.Interactable = LiftersOf(target).Any();
        limitBreakButton.Interactable = Player.Character.BreakersOf(target).Count > 0;
    }

    /// What is still missing to her last level.
    void AutoSelectBearMax()
    {
        if (tabMode != TabMode.Bear || TargetPlayerCharacter is not { } target) return;
        SelectedMaterials.Clear();
        int need = target.GetTotalExpLevelAt(target.GetMaxLevel()) - target.exp - TrainingOf(target).Experience;
        var candidates = Held(ForLevels).Where(stack => AutoSelectableNormalBearMaxProfileIds.Contains(stack.CharacterProfileId));
        SelectedMaterials.AddRange(GetOptimalMaterial(target, need, candidates));
        Reload();
    }

    static IEnumerable<CharacterMaterial> GetOptimalMaterial(Character target, int need, IEnumerable<CharacterMaterial> candidates)
    {
        var allowed = candidates.Where(stack => AutoSelectBearFilterUtil.RarityFilter.Contains(stack.Rarity))
            .OrderByDescending(stack => stack.CharacterMaster!.element == target.CharacterMaster!.element);
        List<CharacterMaterial> stacks =
            [.. AutoSelectBearFilterUtil.HighRarityPrior ? allowed.ThenByDescending(stack => stack.Rarity) : allowed.ThenBy(stack => stack.Rarity)];
        var campaign = Player.LevelupCampaign.Data?.levelupCampaign;
        var worth = stacks.ConvertAll(stack => (CharacterLevelupExtensions.GetLevelupExp(stack, target, campaign), stack.amount));
        return LevelupPieces.Choose(need, worth, Training.MostStacks).Zip(stacks, (pieces, stack) => Part(stack, pieces)).Where(part => part.amount > 0);
    }

    // The player's own stacks stay as they are.
    static CharacterMaterial Part(CharacterMaterial stack, int pieces) => new() { id = stack.id, characterId = stack.characterId, amount = pieces };

    void AutoSelectLimitBreak()
    {
        if (TargetPlayerCharacter is not { } target) return;
        var breakers = Player.Character.BreakersOf(target).OrderBy(card => card.Rarity).Take(Training.MostGirls).ToList();
        foreach (var card in breakers.Take(target.Excesses.ExcessableCount(breakers.Count)))
            if (StuffCharacterId.Count < Training.MostGirls && !StuffCharacterId.Contains(card.id)) StuffCharacterId.Add(card.id);
        Reload();
    }

    /// What lifts her weakest potential, and how many pieces of it. The higher that is, the fewer kinds still help.
    static IEnumerable<(CharacterMaterial Stack, int Pieces)> LiftersOf(Character target)
    {
        var lowest = target.Potential.GetLowestPotentialRank(target.IsPitcher());
        if (lowest.IsMax()) return [];
        return Held(ForPotentials).Select(stack => (stack, PotentialPieces[lowest.Value][(int)stack.Rarity])).Where(lifter => lifter.Item2 > 0);
    }

    /// Chooses that of all which the player allows.
    void SelectPotentialMaterialsAutomatically()
    {
        if (TargetPlayerCharacter is not { } target) return;
        SelectedMaterials.Clear();
        var picked = new List<CharacterMaterial>();
        foreach (var rarity in AutoSelectBearFilterUtil.RarityFilter)
            foreach (var (stack, pieces) in LiftersOf(target).Where(lifter => lifter.Stack.Rarity == rarity))
            {
                int missing = pieces - picked.Sum(part => part.amount);
                if (missing > 0) picked.Add(Part(stack, Math.Min(stack.amount, missing)));
            }
        SelectedMaterials.AddRange(picked.OrderByDescending(part => part.Rarity));
        Reload();
        panel.ShowPotentials();
    }
}
