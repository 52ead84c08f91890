namespace Quorvin.Scene;

/// The tickets of the day and those in the bag, and the button that spends one.
public sealed class RankingTopTicketBoard : Component
{
    const string HowToGetTicketDialogKey = "RankingHowToGetTicketDialog";

    [Layout] readonly Group[] normalTicketArray = null!, specialTicketArray = null!;
    [Layout] readonly Text plusNormalTicketNum = null!, plusSpecialTicketNum = null!, todayChallengeTimes = null!;
    [Layout] readonly SceneObject todayChallengeTimesObj = null!, limitText = null!, noTicketText = null!;
    [Layout] readonly Button challengeButton = null!, questionButton = null!;
    [Layout] readonly Text challengeText = null!;

    UserRanking? standing;
    Model.Master.Ranking? ranking;

    protected override void OnCreated()
    {
        challengeButton.OnOneClick(Challenge);
        questionButton.OnOneClick(() => OpenHowToGetTicketDialog(null));
    }

    public void SetTicketBoard(UserRanking rankingData, Model.Master.Ranking row)
    {
        (standing, ranking) = (rankingData, row);
        Object.Active = true;
        var (normal, special, left) = (rankingData.remainFreeTickets, rankingData.remainTickets, rankingData.remainChallengeAmount);
        Show(normalTicketArray, plusNormalTicketNum, normal, row.freeChallengePerDay);
        Show(specialTicketArray, plusSpecialTicketNum, special, 0);
        (limitText.Active, noTicketText.Active) = (normal == 0, special < 1);
        // Only when the day ends before the tickets do.
        todayChallengeTimesObj.Active = left > 0 && left < normal + special;
        todayChallengeTimes.Value = $"{left}";
        challengeButton.OpenUnless(left < 1 ? "RankingChallengeTomorrow" : normal + special > 0 ? null : "RankingChallengeNoTicket");
        challengeText.Value = Localize.I.Get(left < 1 ? "RankingChallengeLimit" : normal > 0 ? "RankingChallenge" : special > 0 ? "RankingChallengeKept"
            : "RankingChallengeNoTicket");
        if (normal + special == 0 && Preferences.GetInt(KeyOfDialog) != 1) OpenHowToGetTicketDialog(() => Preferences.SetInt(KeyOfDialog, 1));
    }

    string KeyOfDialog => $"{HowToGetTicketDialogKey}{ranking!.id}";

    // What was used today stays as a grey place.
    static void Show(Group[] tickets, Text more, int count, int places)
    {
        more.Value = count > tickets.Length ? $"+ {count - tickets.Length}" : "";
        for (int i = 0; i < tickets.Length; i++)
        {
            tickets[i].Object.Active = i < Math.Max(count, places);
            tickets[i].Alpha = i < count ? 1 : 0.3f;
        }
    }

    void Challenge()
    {
        if (TimeManager.Now > ranking!.GameEndAt) EventNotice.Show();
        else if (!Player.Character.CanGetCharacter(Player.User.User!.characterCapacity)) CharacterCapacityWarningDialog.Open(new() { Again = Challenge });
        else RankingMatchOpponentSelectWithDifficultyDialog.Open(new()
        {
            rankingId = standing!.rankingId, currentRank = standing.ranked, isSpTicket = standing is { remainFreeTickets: < 1, remainTickets: > 0 },
            tickets = standing.remainFreeTickets + standing.remainTickets, rankingScore = standing.highScoreRecords, totalScore = standing.totalScore,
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
