namespace Quorvin.Scene.Drill;

/// The members of a drill side by side.
public sealed class DrillCharacterRow : Component
{
    readonly List<DrillBulkCharacterItem> cells = [];

    [Layout] readonly SceneObject originItem = null!;

    /// <param name="pair">The profiles of two who practise together, or nobody.</param>
    /// <param name="drill">To tell what each of them can expect of it.</param>
    public void Show(List<ICharacter> characters, List<int> pair, Model.Master.Drill? drill = null)
    {
        int? level = pair is [var girl, var other] ? Player.Buddies.GetByProfileId(girl, other).level : null;
        cells.Fill(characters, () => originItem.Copy<DrillBulkCharacterItem>(Object),
            (cell, character) => cell.SetCharacter(character, pair.Contains(character.CharacterProfileId) ? level : null, drill));
    }
}
