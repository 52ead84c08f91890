namespace Quorvin.Scene.Drill;

/// The members of a drill side by side.
public sealed class DrillCharacterRow : Component
{
    readonly List<DrillBulkCharacterItem> cells = [];

    [Layout] readonly SceneObject originItem = null!;

    /// <param name="pair">The profile ids of two girls who practice together, or empty.</param>
    /// <param name="drill">Used to show what each girl can gain from it.</param>
    public void Show(List<ICharacter> characters, List<int> pair, Model.Master.Drill? drill = null)
    {
        int? level = pair is [var girl, var other] ? Player.Buddies.GetByProfileId(girl, other).level : null;
        cells.Fill(characters, () => originItem.Copy<DrillBulkCharacterItem>(Object),
            (cell, character) => cell.SetCharacter(character, pair.Contains(character.CharacterProfileId) ? level : null, drill));
    }
}
