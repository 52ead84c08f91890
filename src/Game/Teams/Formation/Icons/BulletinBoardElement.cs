/*
 * Fills one line-up row from three independent sources: a member, a place and a batting record.
 * SetCharacter decides whether the row is filled or blank and remembers the member in
 * currentCharacter, which SetCaptain then compares by id. Because blanking hides the position mark
 * too, SetPosition or SetPitcherTurn has to follow SetCharacter if an empty place is to keep its
 * label.
 */
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.Records;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

/// A row in the list beside a line-up: the position, the girl's name, and her strength there.
public sealed class BulletinBoardElement : Component
{
    /// <summary>
    /// Null for an empty place, also when a member was passed whose Character is null.
    /// </summary>
    IScoreCalculableCharacter? currentCharacter;

    [Layout] readonly PositionMark positionMark = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly Text? evaluationText;
    [Layout] readonly SceneObject? lowered;
    [Layout] readonly SceneObject captain = null!;

    /// Batting values. Pitchers have none.
    [Layout] readonly StatusSpriteSelector? meet, power, agility;
    [Layout] readonly ConditionMark? condition;

    /// Her batting record.
    [Layout] readonly Text? average, homeRuns;

    public void SetCharacter(IScoreCalculableCharacter? character)
    {
        currentCharacter = character?.Character == null ? null : character;
        if (currentCharacter == null)
        {
            SetEmpty();
            return;
        }
        // Comes before the batting marks are set, since it shows them all and the loop below hides
        // those without a value.
        Activate(true);
        nameText.Value = currentCharacter.Character!.ProfileMaster?.CardName ?? "";
        // Stays blank for a member that is neither of these two types. KeepStrengthSecret has to
        // come after this, or its text is overwritten.
        evaluationText?.Value = $"{(currentCharacter as TeamCharacter)?.EvaluationScore ?? (currentCharacter as MatchDetailCharacter)?.EvaluationScore:N0}";
        lowered?.Active = currentCharacter.IsLowered();
        condition?.Condition = (Model.Enum.Condition)currentCharacter.Character.Condition;
        var fielder = currentCharacter.Character.FielderStatus;
        foreach (var (mark, value) in (ReadOnlySpan<(StatusSpriteSelector?, int?)>)[(meet, fielder?.meet), (power, fielder?.power),
            (agility, fielder?.agility)])
        {
            mark?.Object.Active = value != null;
            mark?.SetRankImage(value ?? 0);
        }
    }

    /// Her name is known, but her strength isn't.
    public void KeepStrengthSecret() => evaluationText?.Value = Localize.I.Get("TeamEvaluationUnIdentifiedText");

    /// <param name="record">Null when there are no records.</param>
    public void SetRecord(RecordCalculator.Record? record)
    {
        // Comparing null with 0 gives false, so a missing record and one with zero Bats both end
        // up here: blank for the first, a dash for the second.
        string without = record == null ? "" : "-";
        average?.Value = record?.Bats > 0 ? record.GetText(ResultLogColumnType.BattingAverage) : without;
        homeRuns?.Value = record?.Bats > 0 ? $"{record.HomeRun}" : without;
    }

    /// Also works for an empty place.
    public void SetPosition(Position.Index position) => (positionMark.Object.Active, positionMark.Position) = (true, position);

    public void SetPitcherTurn(Position.PitcherTurn pitcherTurn) => SetPosition(Position.GetIndexByPitcherTurn(pitcherTurn));

    /// <summary>
    /// An empty place has no id to compare, so its mark stays off.
    /// </summary>
    public void SetCaptain(ulong captainId) => captain.Active = currentCharacter?.id == captainId;

    public void Activate(bool isActive)
    {
        foreach (var part in (ReadOnlySpan<Component?>)[positionMark, nameText, evaluationText, condition, meet, power, agility, average,
            homeRuns]) part?.Object.Active = isActive;
    }

    public void SetEmpty()
    {
        Activate(false);
        captain.Active = false;
        lowered?.Active = false;
    }
}
