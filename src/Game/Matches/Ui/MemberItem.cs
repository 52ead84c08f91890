namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// A member of a line-up. Pressing her shows her on her side's card.
public sealed class MemberItem : Component
{
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text fullName = null!;
    [Layout] readonly Text? number;

    /// Her results in this match.
    [Layout] readonly Text day = null!;
    [Layout] readonly SceneObject cursor = null!;

    /// Covers players who have left the match.
    [Layout] readonly SceneObject? mask;

    public PlayerBase? CharacterModel { get; private set; }

    protected override void OnCreated()
    {
        Get<Button>().OnOneClick(() => OrderListDisplay.Select(CharacterModel!));
        EveryFrame(() => cursor.Active = IsChosen);
    }

    bool IsChosen => CharacterModel is { } model
        && OrderListDisplay.SelectedCharacter(model.opponent ? ViewMode.Opponent : ViewMode.Player) == model;

    public void SetCharacter(PlayerBase? character, int battingOrder = 0)
    {
        CharacterModel = character;
        if (character == null) return;
        characterListItem.SetCharacter(character.PlayerCharacter, skinOn: true);
        fullName.Value = character.PlayerCharacter?.ProfileMaster?.FullName ?? "";
        position.Position = character.Place;
        number?.Value = $"{battingOrder}";
        day.Value = character.OrderMember is { } member ? DayOf(member) : "";
        day.Object.Active = day.Value != "";
        mask?.Active = character is { LuaModel.appearance: true, Position: Position.Index.Bench };
    }

    /// Pitchers are judged by their pitching. Empty if she has no results yet.
    static string DayOf(Member member)
    {
        var (pitching, batting) = (member.pitchingHistory.GetResult(RecordRoot.SeenUntil), member.battingHistory.GetResult(RecordRoot.SeenUntil));
        return pitching.numOfButter > 0
            ? Localize.I.Format("MatchBenchDayOnMound", RecordCalculator.Record.InningsOf(pitching.numOfOuts), pitching.numOfScoresLost)
            : batting.numOfAtBat == 0 ? ""
            : Localize.I.Format(batting.rbi > 0 ? "MatchBenchDayWithRuns" : "MatchBenchDayAtBat", batting.numOfAtBatCountable, batting.numOfHits, batting.rbi);
    }

    /// Only shown if there is a player.
    public void SetActive(bool on) => Object.Active = on && CharacterModel != null;
}
