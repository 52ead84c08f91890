using Quorvin.Match.Data;
using Quorvin.Match.Records;
using Quorvin.Model.Enum;

namespace Quorvin.GUI;

/// A row in a table of records: a player and the columns of the layout.
public class IndividualRecordComponent : Component
{
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly Text nameText = null!, levelText = null!;
    [Layout] readonly ConditionMark? conditionIcon;

    List<RecordCell> Cells => field ??= Object.AllInChildren<RecordCell>(inactive: true);

    /// <param name="place">The position she played, which may not be her best.</param>
    /// <param name="form">Her condition in the match, if the row is about a single one. Her name is then shown as in the
    /// match.</param>
    public void SetLogRecode(RecordCalculator.Record record, Position.Index place, Condition? form = null)
    {
        if (record.TeamCharacter?.Character is { } character)
        {
            ShowCharacter(character, isOneMatch: form != null);
            if (place > Position.Index.Bench) characterListItem.Get<MemberCard>()!.Position = place;
        }
        conditionIcon?.Condition = form ?? Condition.Normal;
        foreach (var cell in Cells) cell.Show(record);
    }

    public void SetSelectedColor(ResultLogColumnType target)
    {
        foreach (var cell in Cells) cell.Mark(target);
    }

    void ShowCharacter(Character character, bool isOneMatch)
    {
        characterListItem.SetCharacter(character, true);
        nameText.Value = (isOneMatch ? character.ProfileMaster?.MatchName : character.ProfileMaster?.CardName) ?? "";
        levelText.Value = $"Lv {character.Level}"; // distinguishes two copies of the same card
    }
}
