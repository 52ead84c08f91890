/*
 * Lets the player pick one of several opponents and then a difficulty, which leads to the match
 * confirmation. Show stores the argument and starts Request, which fetches the opponents, fills
 * the buttons and selects one. Select redraws the difficulties for that opponent, and a click on
 * one of them calls TransitToMatchConfirmationScene. These steps share the argument, the cached
 * matches and the selected slot, so the cache must be filled before anything is selected.
 */
using System.Collections;
using Quorvin.Match;

namespace Quorvin.Dialog;

/// Chooses an opponent in a ranking, and the difficulty.
public sealed class RankingMatchOpponentSelectWithDifficultyDialog
    : DialogBase<RankingMatchOpponentSelectWithDifficultyDialog, RankingMatchOpponentSelectWithDifficultyDialog.Argument>
{
    public sealed class Argument
    {
        public uint rankingId;
        public bool isSpTicket;
        public int currentRank;
        public List<int> rankingScore = [];
        public int totalScore;
    }

    [Layout] readonly Button closeButton = null!;
    [Layout] readonly SceneObject matchingAnimation = null!, opponentButtonObject = null!;
    [Layout] readonly RankingMatchOpponentButton[] opponentButtons = null!;
    [Layout] readonly RankingMatchReloadButton reloadButton = null!;
    [Layout] readonly RankingMatchDifficultySelector difficultySelector = null!;

    Argument argument = new();
    RankingMatches? rankingMatchesCache;
    /// <summary>
    /// The index of a button, not the id of an opponent. It starts at 0 and survives a reload.
    /// </summary>
    int selected;

    /// The last place belongs to the unknown opponent.
    RankingMatch? MatchAt(int slot) => rankingMatchesCache?.rankingMatches.ElementAtOrDefault(slot);

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        reloadButton.OnReload = () => Run(Request(reload: true));
        for (int i = 0; i < opponentButtons.Length; i++)
        {
            // A copy for each button: the lambdas would otherwise share the loop variable and all
            // pass its final value, which is beyond the last button.
            int slot = i;
            opponentButtons[i].OnSelected = () => Select(slot);
        }
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        // The difficulties depend on the opponent and on the bonus in the answer, so they stay
        // hidden until Select shows them.
        difficultySelector.Object.Active = false;
        Run(Request(reload: false));
    }

    /// <summary>
    /// Runs as a coroutine, with the animation in place of the buttons while the request is under
    /// way. The reload flag asks the server for new opponents rather than the present ones.
    /// </summary>
    IEnumerator Request(bool reload)
    {
        (matchingAnimation.Active, opponentButtonObject.Active) = (true, false);
        reloadButton.Object.Active = false;
        var task = new RankingMatchTask(argument.rankingId, reload);
        var request = new TaskListInfo(task) { OnError = EventNotice.Show };
        yield return NetworkManager.I.RequestParallelAsync(request);
        // After a failure nothing below runs, so the cache and the selection keep their earlier
        // values.
        if (!request.Success || task.RankingMatches is not { } matches) yield break;
        rankingMatchesCache = matches;
        // The wait counts from when the server made the matches, not from when the dialog opened:
        // made at 1000 with a wait of 600, they can be exchanged from 1600 on.
        reloadButton.NextReloadableDate = TimeUtil.FromUnixTime(matches.matchMadeAt + SharedConstants.I.ranking.rematchMakingTtl);
        (matchingAnimation.Active, opponentButtonObject.Active) = (false, true);
        reloadButton.Object.Active = true;
        for (int i = 0; i < opponentButtons.Length; i++)
            opponentButtons[i].Init(MatchAt(i), SharedConstants.I.ranking.opponentScoreBonuses.ElementAtOrDefault(i));
        Select(selected);       // the selected opponent may have been replaced; the new one in its place is selected
    }

    void Select(int slot)
    {
        selected = slot;
        for (int i = 0; i < opponentButtons.Length; i++) opponentButtons[i].IsSelected = i == slot;
        difficultySelector.Object.Active = true;
        // No match in this slot means the unknown opponent, for whom reloading is blocked.
        reloadButton.IsForUnknown = MatchAt(slot) == null;
        // Relies on the cache: Request fills it before it shows the buttons or calls Select
        // itself. The hardest difficulty opens only if this slot is the strongest opponent's.
        difficultySelector.Set(argument.rankingScore, rankingMatchesCache!.pointScoreBonus, slot == SharedConstants.I.ranking.strongOpponentSlot,
            TransitToMatchConfirmationScene);
    }

    void TransitToMatchConfirmationScene(int difficultyId)
    {
        if (Master.Ranking.Get((int)argument.rankingId) is not { } ranking) return;
        // The ranking may have ended while the dialog was open, so the time is checked again at
        // the last step.
        if (TimeManager.Now > ranking.GameEndAt)
        {
            EventNotice.Show();
            return;
        }
        // Null for the unknown opponent. The scene then gets no opponent, the ranking's own
        // stadium, weather 0 and the slot of the strongest opponent.
        var match = MatchAt(selected);
        MatchConfirmationScene.ChangeScene(new()
        {
            matchType = MatchCommon.MatchType.RankingMatch,
            opponent = match?.GetOpponentMatchConfirmationUser(), stadiumId = match?.stadiumId ?? ranking.stadiumId, weather = match?.weather ?? 0,
            isPvp = match?.order?.isPvp == true,
            argRanking = new()
            {
                rankingId = argument.rankingId, slot = (MatchSlot)(match?.slot ?? SharedConstants.I.ranking.strongOpponentSlot), difficultyId = difficultyId,
                ticketType = argument.isSpTicket ? MatchCommon.RankingTicketType.Special : MatchCommon.RankingTicketType.Normal,
                rankingTopDisplayedRank = argument.currentRank, bestScores = [.. argument.rankingScore], rankingTotalPoint = argument.totalScore,
                matchGradeEvaluateGroupId = (uint)ranking.matchGradeEvaluateGroupId, rankingPointScoreBonus = rankingMatchesCache!.pointScoreBonus,
                detailEnemyOrder = match?.order,
            },
        });
    }
}
