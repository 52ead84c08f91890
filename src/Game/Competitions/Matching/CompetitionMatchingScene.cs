/*
 * Loads opponents on start, shows them as copied rows and replaces them on request. Every request
 * runs through DoMatching, which takes the mode from the challenge switch; on success
 * InitializeAfterMatching refreshes the rows, price, remaining count and bonus flag. The rematch
 * button gets there through the bonus warning, the switch through its own confirmation. The price,
 * count and flag describe the next rematch as of the last answer, so they have no meaning before
 * the first one. The saved mode changes only after a success, and PutBackSwitch returns the switch
 * to it.
 */
using Quorvin.Scene.Competition;
using R3;

namespace Quorvin.Scene;

/// Chooses an opponent. The player can request others a few times a day, for a rising price.
[TipsTag("match")]
[SceneManifest("CompetitionMatching", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CompetitionMatchingScene : SceneBase<CompetitionMatchingScene>
{
    const int MostShownCount = 99;
    const Reason MatchingMissErrorCode = Reason.NoOpponent, ReMatchingMissErrorCode = Reason.NoOtherOpponent;
    static readonly List<Reason> HandlingErrorCodes = [MatchingMissErrorCode, ReMatchingMissErrorCode, Reason.NoTournament, Reason.NoMatchToday];

    readonly List<MatchingResultItem> items = [];
    ulong requireClubBudget;
    int todayRemainRematchCount;
    bool hasFirstChallengeBonus;

    [Layout] readonly MatchingResultItem originMatchItem = null!;
    [Layout] readonly SceneObject itemBase = null!, remainRematch = null!;
    [Layout] readonly Button rematchButton = null!;
    [Layout] readonly Text remainRematchCount = null!, requireClubBudgetText = null!;
    [Layout] readonly CompetitionBgSelector bgSelector = null!;
    [Layout] readonly CompetitionChallengeMatchSwitch challengeRematchSwitch = null!;

    static Model.Competition Current => Player.Competition.CurrentCompetition!;
    static CompetitionStatus.NationChallengeState Mode => Current.Status!.ChallengeMatch;

    /// <summary>
    /// False while no user is loaded, since comparing null with a number gives false.
    /// </summary>
    bool HasBudget => Player.User.User?.clubBudget >= requireClubBudget;

    protected override void OnCreated()
    {
        rematchButton.OnOneClick(ConfirmBonus);
    }

    protected override void SceneStart()
    {
        // The code below reads Current and its Status without null checks, so the scene has to
        // leave here when either is missing.
        if (Player.Competition.CurrentCompetition is not { Status: not null })
        {
            CompetitionTopScene.SceneStartWithForceUpdateCompetition();
            return;
        }
        bgSelector.SetBg(Current);
        if (Current.CanBeChallenger)
        {
            challengeRematchSwitch.SetCanChallenge(Mode.isNationalChallenge);
            challengeRematchSwitch.OnSwitch = ConfirmSwitch;
        }
        else challengeRematchSwitch.SetNonChallenge(Current);
        // Comes after the switch is set up, because DoMatching reads the mode from it.
        DoMatching(false);
        IgnoreSecondClick();
    }

    public void DoMatching(bool rematch)
    {
        // Without a loaded user HasBudget is false too, so the user is checked separately and the
        // request goes out instead of a message about a shortage.
        if (rematch && Player.User.User != null && !HasBudget)
        {
            OkCancelDialog.OpenSimpleDialog(Localize.I.Get("CompetitionReMatchingEmptyErrorTitle"), Localize.I.Get("CompetitionReMatchingCostShortage"));
            return;
        }
        bool challenge = challengeRematchSwitch.IsChallengeMatch;
        int own = Current.Status!.CompetitionClassId;
        // The rematch task derives from the match task, so the answer is read in the same way for
        // both.
        var task = rematch ? new CompetitionRematchTask(Current.Id, own, challenge) : new CompetitionMatchTask(Current.Id, own, challenge);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                if (rematch && Player.User.User?.Copy() is { } user)
                {
                    // Must run before InitializeAfterMatching, which overwrites the price just
                    // paid with the next one and compares that with the reduced budget. With a
                    // budget of 500 and a price of 200, 300 is left to set against the next price.
                    user.clubBudget -= requireClubBudget;
                    Player.User.Set(new() { user = user });
                }
                (Mode.isNationalChallenge, Mode.hasResult) = (challenge, true);
                InitializeAfterMatching(task.MatchResponse!);
            },
            OnError = Refused,
        });
    }

    void Refused(ErrorResponse error)
    {
        // No other opponents were found. The present rows stay and the scene goes on, so only the
        // switch has to return to the saved mode.
        if (error.Code == ReMatchingMissErrorCode)
            OkCancelDialog.Ask(Notice("CompetitionReMatchingEmptyErrorTitle", Localize.I.Get("CompetitionReMatchingEmptyErrorMessageFormat")),
                _ => PutBackSwitch());
        else if (error.Code == MatchingMissErrorCode && Current.Status is { LocalRank: >= 1 } status)
        {
            // A class without master data is named as a local one.
            string name = Current.TitleOf(status.CompetitionClass?.RankingType ?? CompetitionRankingType.Local);
            string words = challengeRematchSwitch.IsChallengeMatch ? Localize.I.Get("CompetitionChallengeModeMatchingEmptyErrorMessage")
                : Localize.I.Format("CompetitionMatchingEmptyErrorMessageFormat", name);
            OkCancelDialog.Ask(Notice("CompetitionMatchingEmptyErrorTitle", words), _ => CompetitionTopScene.SceneStartWithForceUpdateCompetition());
        }
        else NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes, CompetitionTopScene.SceneStartWithForceUpdateCompetition);
    }

    static OkCancelDialog.Argument Notice(string title, string words) =>
        new() { title = Localize.I.Get(title), description = words, okButton = OkCancelDialog.ButtonParameter.Close(), cancelButton = null };

    public void InitializeAfterMatching(CompetitionMatchResponse response)
    {
        // At the points limit, only matches against the country's best help the school to advance.
        bool leadsOn = Current.CanBeChallenger && !challengeRematchSwitch.IsChallengeMatch
            && response.matches.TrueForAll(match => match.PointsForVictory <= 0);
        // An empty answer also passes the test above, so a possible challenger outside challenge
        // mode is then pointed to the switch as well.
        challengeRematchSwitch.IsAdvised = leadsOn;
        while (items.Count < response.matches.Count) items.Add(originMatchItem.Object.Copy<MatchingResultItem>(itemBase));
        // Rows are kept for reuse, and those beyond the answer are hidden. After five opponents,
        // an answer with three fills rows 0 to 2 and hides rows 3 and 4.
        for (int i = 0; i < items.Count; i++)
        {
            items[i].Object.Active = i < response.matches.Count;
            if (i >= response.matches.Count) continue;
            items[i].SetContent(response.matches[i]);
            // Either the switch or the rows are advised, not both.
            items[i].IsAdvised = !leadsOn;
            items[i].Rect.Pop(i);
        }
        (requireClubBudget, todayRemainRematchCount) = (response.requiredRematchClubBudget, response.todayRemainRematchCount);
        // HasBudget compares with the price assigned just above, so that assignment has to come
        // first.
        requireClubBudgetText.Value = HasBudget ? $"{requireClubBudget:N0}"
            : Localize.I.Format("CompetitionRematchRequireClubBudget", $"{requireClubBudget:N0}");
        // A count of 99 is still shown, while 100 hides the display.
        remainRematch.Active = todayRemainRematchCount <= MostShownCount;
        // An opponent that the player has already chosen is offered alone.
        remainRematchCount.Value = response.matches.Count == 1 ? Localize.I.Get("CompetitionOpponentChosen")
            : Localize.I.Format("CompetitionRematchCountRemainFormat", todayRemainRematchCount);
        // A used-up count takes precedence over a short budget, and the reason is null when
        // neither applies.
        rematchButton.OpenUnless(todayRemainRematchCount < 1 ? "CompetitionRematchOver" : HasBudget ? null : "ClubBudgetShort");
        hasFirstChallengeBonus = response.matches.Exists(match => match.NoRematchBonusPoint > 0);
    }

    /// Replacing the first opponents forfeits their bonus.
    void ConfirmBonus()
    {
        // The warning is skipped when no shown opponent carries a bonus, or when the player has
        // turned it off for this very tournament.
        if (!hasFirstChallengeBonus || CompetitionFirstChallengeBonusConfirmSkip.SkipCompetitionId == Current.Id) DoMatching(true);
        else CompetitionFirstChallengeBonusConfirmDialog.Ask(new(Current.Id), yes => { if (yes) DoMatching(true); });
    }

    // The switch has moved already. It is reset until the player has confirmed, and after every refusal.
    void ConfirmSwitch()
    {
        // Changing the mode costs a rematch, so the same two conditions apply as for the rematch
        // button, in the same order.
        string? missing = todayRemainRematchCount < 1 ? "CompetitionReMatchingCountShortage" : !HasBudget ? "CompetitionReMatchingCostShortage" : null;
        if (missing != null)
        {
            OkCancelDialog.Ask(Notice("CompetitionReMatchingEmptyErrorTitle", Localize.I.Get(missing)), _ => PutBackSwitch());
            return;
        }
        string words = Localize.I.Format("CompetitionChallengeModeSwitchWithRematchConfirmDialog", requireClubBudgetText.Value);
        // Read before PutBackSwitch below, which would otherwise replace the player's choice with
        // the saved mode.
        bool challenge = challengeRematchSwitch.IsChallengeMatch;
        if (challenge) words = Localize.I.Get("CompetitionChallengeModeLeadsOn") + "\n" + words;
        if (hasFirstChallengeBonus) words += "\n" + Localize.I.Get("CompetitionChallengeModeSwitchLosesBonus");
        PutBackSwitch();
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("CompetitionChallengeModeTitle"), words).Where(yes => yes).Subscribe(_ =>
        {
            // DoMatching reads the mode from the switch, so the confirmed choice has to be set
            // again first.
            challengeRematchSwitch.SetCanChallenge(challenge);
            DoMatching(true);
        });
    }

    void PutBackSwitch()
    {
        // Refused also calls this for players who can't be challengers, whose switch must stay as
        // SetNonChallenge left it.
        if (Current.CanBeChallenger) challengeRematchSwitch.SetCanChallenge(Mode.isNationalChallenge);
    }
}
