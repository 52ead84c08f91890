namespace Quorvin.Scene;

/// One battle of a contest: what counts, how both sides stand, and the school's own part.
public sealed class TeamContestBattleProgressDisplay : Component
{
    [Layout] readonly TeamContestProgressBar _progressBar = null!;
    [Layout] readonly Text _winPoint = null!, _personalPoint = null!, _borderPoint = null!, _serialNumber = null!, _battleDescription = null!,
        _battleTitle = null!, _lockTime = null!;
    [Layout] readonly SceneObject _lockObject = null!, _open = null!, _giftBase = null!;
    [Layout] readonly GiftableObjectIcon _targetItemIcon = null!, _originGiftIcon = null!;
    [Layout] readonly Button _scoreBoardButton = null!, _chapterButton = null!;

    Model.TeamContestBattle? battle;

    protected override void OnCreated()
    {
        _scoreBoardButton.OnOneClick(ShowRanking);
        _chapterButton.OnOneClick(ToOrivelleStair);
    }

    public void Show(int serialNumber, Model.TeamContestBattle contestBattle)
    {
        battle = contestBattle;
        var (row, contest) = (contestBattle.MasterModel!, contestBattle.RootContest!);
        _serialNumber.Value = Localize.I.Format("TeamContestBattleSerialFormat", serialNumber + 1);
        _winPoint.Value = Localize.I.Format("TeamContestBattlePointFormatWithPt", $"{row.point:N0}");
        (_battleTitle.Value, _battleDescription.Value) = (row.Title, row.Description);
        (_lockObject.Active, _open.Active) = (!contestBattle.InHolding, contestBattle.InHolding);
        _lockTime.Value = Localize.I.Format("TeamContestBattleStartDate", contestBattle.StartAt);
        _targetItemIcon.Object.Active = row.TargetItem != null;
        if (row.TargetItem is { } item) _targetItemIcon.SetGiftItem(item.GiftableType, item.ItemId, 0);
        if (!contestBattle.InHolding) return;
        _originGiftIcon.ShowAll(row.BattleRewards.Select(reward => new GiftableReward(reward)), _giftBase);
        // Before the scores may be told, only our own one is known.
        bool ranks = contest.ProgressEnabled && row.aggregateUserCount > 0;
        _progressBar.Object.Active = contest.ProgressEnabled;
        _progressBar.Show(contestBattle.totalProgresses);
        _personalPoint.Value = Localize.I.Format("TeamContestOwnPoint", $"{contestBattle.progress:N0}");
        _borderPoint.Value = ranks ? Localize.I.Format("TeamContestBorder", row.aggregateUserCount, $"{contestBattle.ranking?.borderProgress:N0}") : "";
        _scoreBoardButton.Object.Active = ranks;
        _scoreBoardButton.Object.InChildren<Text>(inactive: true)!.Value = contestBattle.ranking is { rank: > 0 and var rank }
            ? Localize.I.Format("PlayerLeagueRankFormat", rank) : "- ";
        _chapterButton.Object.Active = row.Chapter != null;
        _chapterButton.Interactable = contest is { InHolding: true, isAggregated: false };
    }

    void ShowRanking()
    {
        var request = new TeamContestBattleRankingTask(battle!.RootContest!.teamContestId, battle.teamContestBattleId);
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () => TeamContestScoreBoardDialog.Open(new(battle, request.Scores ?? [], battle.RootContest!.RedTeamJoined)),
            OnError = _ => EventNotice.Show(),
        });
    }

    void ToOrivelleStair()
    {
        if (battle?.MasterModel is { Chapter: { } chapter } row) StairPlaces.Open(chapter, row.Stage?.id ?? 0);
    }
}
