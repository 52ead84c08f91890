/*
 * Shows how full the reserve is now and would be afterwards: with 12 of 50 places taken and 3
 * members chosen, "12/50" and "15/50".
 */
namespace Quorvin.Scene;

/// Asks whether these members may go to the reserve. Their links to other cards end there.
public sealed class WarehousesOperateConfirmDialog : QuestionDialog<WarehousesOperateConfirmDialog, List<Character>>
{
    [Layout] readonly Text beforeCount = null!, resultCount = null!;
    [Layout] readonly CharacterIconsSequentialLoader characterIcons = null!;
    [Layout] readonly SceneObject successOrderWarning = null!;

    public override void Show(List<Character> chosen)
    {
        var (count, capacity) = (Player.Warehouses.Count, Player.User.User!.warehouseCapacity);
        (beforeCount.Value, resultCount.Value) = ($"{count}/{capacity}", $"{count + chosen.Count}/{capacity}");
        // One such member among the chosen is enough for the warning.
        successOrderWarning.Active = chosen.Exists(character => character.IsInSuccessOrder());
        // The sort is stable, so members of equal rarity keep the order in which they were passed.
        characterIcons.Load([.. chosen.OrderByDescending(character => character.Rarity)]);
    }
}
