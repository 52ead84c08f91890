using Quorvin.Match.Data;
using Quorvin.Match.Records;
using Quorvin.Model.Enum;

namespace Quorvin.GUI;

/// A row of a table of records: who it is, and her figures. The layout decides which.
public class IndividualRecordComponent : Component
{
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly Text nameText = null!, levelText = null!;
    [Layout] readonly ConditionMark? conditionIcon;

    List<RecordCell> Cells => field ??= Object.AllInChildren<RecordCell>(inactive: true);

    /// <param name="place">Where she played, not where she could.</param>
    /// <param name="form">Hers in the one match that the row is about. There she has the name by which it called her.</param>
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
        levelText.Value = $"Lv {character.Level}"; // two copies of a card look alike
    }
}
