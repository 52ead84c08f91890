namespace Quorvin.Scene.Drill;

/// The members of a drill side by side.
public sealed class DrillCharacterRow : Component
{
    readonly List<DrillBulkCharacterItem> cells = [];

    [Layout] readonly SceneObject originItem = null!;

    /// <param name="pair">The profiles of two who practise together, or nobody.</param>
    public void Show(List<ICharacter> characters, List<int> pair)
    {
        int? level = pair is [var girl, var other] ? Player.Buddies.GetByProfileId(girl, other).level : null;
        while (cells.Count < characters.Count) cells.Add(originItem.Copy<DrillBulkCharacterItem>(Object));
        foreach (var (i, cell) in cells.Index())
        {
            cell.Object.Active = i < characters.Count;
            if (cell.Object.Active) cell.SetCharacter(characters[i], pair.Contains(characters[i].CharacterProfileId) ? level : null);
        }
    }
}
