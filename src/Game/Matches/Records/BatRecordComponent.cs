/*
 * Fills one batter's row: her card, name, position and a cell for each at-bat. BatResultsView
 * calls Set for whichever batter a row is to show, so Set also clears what the last one may have
 * left behind. Cells are copied from batUnitRecord as needed and then reused.
 */
using Quorvin.Match.Data;
using SkiaSharp;

namespace Quorvin.Dialog.MatchIndividualRecord;

/// A batter's at-bats, side by side.
public sealed class BatRecordComponent : Component
{
    static readonly SKColor OddPlayerColor = new(219, 241, 244), EvenPlayerColor = new(208, 216, 245);
    static readonly SKColor OddEnemyColor = new(243, 228, 239), EvenEnemyColor = new(245, 208, 208);

    readonly List<BatUnitRecord> cells = [];

    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly PositionMark positionIcon = null!;
    [Layout] readonly SceneObject batUnitRecord = null!, atBats = null!;

    public void Set(RecordCalculator.BatRecord batRecord, Position.Index place, ICharacter? character, bool enemy, int maxCount)
    {
        characterListItem.Object.Active = character != null;
        if (character != null) characterListItem.SetCharacter(character, true);
        // Hides her best position, because the one she played is shown beside her.
        characterListItem.Object.InChildren<MemberCard>()?.Position = Position.Index.None;
        nameText.Value = character?.ProfileMaster?.MatchName ?? "";
        positionIcon.Position = place;

        while (cells.Count < maxCount) cells.Add(batUnitRecord.Copy<BatUnitRecord>(atBats));
        // Goes through all cells, not just maxCount, to switch off those left over from a longer
        // list: with 6 cells and a maxCount of 4, the last two are hidden.
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].Object.Active = i < maxCount;
            // Beyond her last result the at-bat is null, which leaves the cell empty but coloured,
            // so all rows are equally wide. Counting starts at 0, so the first cell has the Even
            // colour.
            cells[i].Set(batRecord.BatResults.ElementAtOrDefault(i)?.AtBat, (enemy, i % 2 == 0) switch
            {
                (true, true) => EvenEnemyColor,
                (true, false) => OddEnemyColor,
                (false, true) => EvenPlayerColor,
                (false, false) => OddPlayerColor,
            });
        }
    }
}
