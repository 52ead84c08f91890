/*
 * Lists the owned supplies that help a girl and lets the player set their amounts. Show filters
 * and sorts the stacks, fills the cells and picks the text for an empty list. The cells hold the
 * amounts, and Chosen reads them back. A change in a cell first updates the limit on kinds and
 * then raises OnChange, so listeners find the list up to date.
 */
using System.Numerics;

namespace Quorvin.Scene;

/// All supplies that can help a girl, with the selected amounts.
public sealed class SupplyList : Component
{
    const int InRow = 5;

    [Layout] readonly SceneObject supply = null!, grid = null!, emptyMessage = null!;
    [Layout] readonly Text emptyText = null!;
    [Layout] readonly TrainingWorkout workout = null!;

    readonly List<MaterialListItem> cells = [];

    /// Runs when the player has changed an amount.
    public event Action? OnChange;

    /// Nothing in the list can help her.
    public bool IsEmpty => emptyMessage.Active;

    /// The text key of the reason for an empty list.
    public string EmptyKey { get; private set; } = "";

    /// <summary>
    /// Inactive cells are left out, so an amount left in an unused cell does not count.
    /// </summary>
    IEnumerable<MaterialListItem> ChosenCells => cells.Where(cell => cell.Object.Active && cell.SelectAmount > 0);

    public List<CharacterMaterial> Chosen => [.. ChosenCells.Select(cell => cell.MaterialDataSelectAmount)];

    /// Selected supplies come first, then those that help her most.
    public void Show(Character target, List<CharacterMaterial> chosen)
    {
        // Descending order puts true before false, so selected stacks lead. Kind, matching element
        // and rarity then decide in turn.
        List<CharacterMaterial> stacks = [.. Player.MaterialCharacter.Materials
            .Where(stack => stack.amount > 0 && CharacterLevelupExtensions.Helps(stack, target))
            .OrderByDescending(stack => AmountOf(stack) > 0)
            .ThenBy(stack => stack.CharacterMaster!.SupplyKind)
            .ThenByDescending(stack => stack.CharacterMaster!.element == target.CharacterMaster!.element)
            .ThenByDescending(stack => stack.Rarity)];
        cells.Fill(stacks, () => supply.Copy<MaterialListItem>(grid),
            (cell, stack) => cell.SetData(stack, canSelect: true, _ => Change(), target, AmountOf(stack)));
        emptyMessage.Active = stacks.Count == 0;
        // Shown with one to five stacks, so neither for an empty list nor for more than one row.
        workout.Object.Active = stacks.Count is > 0 and <= InRow;
        if (workout.Object.Active) workout.Show(target);
        // The key is set even when the list has entries, so it gives a reason only while IsEmpty
        // is true. The highest level is checked first, then whether any supplies are owned.
        emptyText.Key = EmptyKey = target.IsMaxLevel() ? "TrainingDarumasDone"
            : Player.MaterialCharacter.Materials.Any(stack => stack.amount > 0) ? "TrainingNothingHelps" : "TrainingNoneLeft";
        // Written after the key, because these words are to replace the general text.
        if (EmptyKey == "TrainingNoneLeft" && Player.Mypage.Goal is { NextRival: { } rival } goal) emptyText.Value = WordsAbout(rival, goal);
        Get<ScrollView>()!.NormalizedPosition = Vector2.One;
        // Counts the selected cells, so it has to run after they are filled.
        LimitKinds();

        // A stack outside the selection gets 0, which also sorts it behind the selected ones.
        int AmountOf(CharacterMaterial stack) => chosen.Find(part => part.characterId == stack.characterId)?.amount ?? 0;
    }

    /// Without supplies, the next match is what leads on.
    static string WordsAbout(RivalSchool rival, Goal goal)
    {
        string words = Localize.I.Format("TrainingNoneLeftBefore", rival.SchoolName);
        // The line about scouting is added only while wins are still needed for it.
        return goal.winsToScout > 0 ? $"{words}\n{Localize.I.Format("HomeWinsToScout", goal.winsToScout, goal.newcomers)}" : words;
    }

    void Change()
    {
        LimitKinds();
        OnChange?.Invoke();
    }

    void LimitKinds()
    {
        // Counts kinds, not amounts: 30 of one doll are one stack. Every cell is told, so the
        // limit is also lifted everywhere once a kind is set back to 0.
        bool full = ChosenCells.Count() >= Training.MostStacks;
        foreach (var cell in cells)
        {
            cell.IsMaxSelected = full;
            cell.ShowArrows();
        }
    }
}
