/*
 * Shows how many matches can still be played and leads to the choice of an opponent. Two limits
 * apply together: the tickets held and the challenges left. SetTicketBoard stores the standing and
 * the ranking that Challenge reads, so it has to run before the button is pressed.
 */
namespace Quorvin.Scene;

/// The number of matches left today, and the button that starts one.
public sealed class RankingTopTicketBoard : Component
{
    const string HowToGetTicketDialogKey = "RankingHowToGetTicketDialog";

    [Layout] readonly Button challengeButton = null!, questionButton = null!;
    [Layout] readonly Text challengeText = null!, todayChallengeTimes = null!;

    UserRanking? standing;
    Model.Master.Ranking? ranking;

    protected override void OnCreated()
    {
        challengeButton.OnOneClick(Challenge);
        // Opened by hand, the dialog gets no action, so checking the box stores nothing.
        questionButton.OnOneClick(() => OpenHowToGetTicketDialog(null));
    }

    public void SetTicketBoard(UserRanking rankingData, Model.Master.Ranking row)
    {
        (standing, ranking) = (rankingData, row);
        Object.Active = true;
        // Free and other tickets count alike: one free and two others with two challenges left
        // show 2, the smaller number.
        var (tickets, left) = (rankingData.remainFreeTickets + rankingData.remainTickets, rankingData.remainChallengeAmount);
        todayChallengeTimes.Value = $"{Math.Min(tickets, left)}";
        // Used-up challenges take precedence over missing tickets, here and in the button's text.
        // Null leaves the button open.
        challengeButton.OpenUnless(left < 1 ? "RankingChallengeTomorrow" : tickets > 0 ? null : "RankingChallengeNoTicket");
        challengeText.Value = Localize.I.Get(left < 1 ? "RankingChallengeLimit" : tickets > 0 ? "RankingChallenge" : "RankingChallengeNoTicket");
        // Without tickets the dialog appears by itself on each call, until the player confirms it
        // with the box checked.
        if (tickets == 0 && Preferences.GetInt(KeyOfDialog) != 1) OpenHowToGetTicketDialog(() => Preferences.SetInt(KeyOfDialog, 1));
    }

    /// <summary>
    /// Includes the ranking's id, so hiding the dialog for one ranking doesn't hide it for the
    /// next.
    /// </summary>
    string KeyOfDialog => $"{HowToGetTicketDialogKey}{ranking!.id}";

    /// <summary>
    /// If there is no room for another character, the warning receives this method as Again, so
    /// that all checks run anew. The flag isSpTicket is true only when no free ticket is left but
    /// another kind is.
    /// </summary>
    void Challenge()
    {
        // Checked at the press, as the page may have stayed open past the end.
        if (TimeManager.Now > ranking!.GameEndAt) EventNotice.Show();
        else if (!Player.Character.CanGetCharacter(Player.User.User!.characterCapacity)) CharacterCapacityWarningDialog.Open(new() { Again = Challenge });
        else RankingMatchOpponentSelectWithDifficultyDialog.Open(new()
        {
            rankingId = standing!.rankingId, currentRank = standing.ranked, isSpTicket = standing is { remainFreeTickets: < 1, remainTickets: > 0 },
            rankingScore = standing.highScoreRecords, totalScore = standing.totalScore,
        });
    }

    void OpenHowToGetTicketDialog(Action? okAction) => CheckBoxDialog.Open(new()
    {
        title = Localize.I.Get("HowToGetTicketTitle"),
        description = ranking is { howToGetTickets: { Length: > 0 } words } ? words : Localize.I.Get("HowToGetTicketDescription"),
        checkBoxText = Localize.I.Get("HowToGetTicketCheck"),
        checkedOkAction = okAction,
    });
}
