/*
 * Requests the champions as soon as the dialog is created and shows them through SetContent when
 * the answer arrives. The first champion has an item of its own, and the others fill the scrolling
 * list.
 */
using Quorvin.Scene.Competition;

namespace Quorvin.Dialog;

/// The champions of the country, the latest on top.
public sealed class CompetitionHallOfFameDialog : DialogBase<CompetitionHallOfFameDialog>
{
    [Layout] readonly HallOfFameItem lastChampion = null!;
    [Layout] readonly Button trophyRoomButton = null!, closeButton = null!;
    [Layout] readonly ScrollListPool hallOfFameBase = null!;
    [Layout] readonly SceneObject emptyObject = null!;

    List<CompetitionChampionUser> champions = [];

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        trophyRoomButton.OnOneClick(GoToTrophies);
        // Row 0 shows champions[1], since the first champion isn't in the list. SetContent
        // therefore replaces champions before it sets the number of rows.
        hallOfFameBase.OnShow += (index, row) => row.Get<HallOfFameItem>()!.Set(champions[index + 1]);
        lastChampion.Object.Active = trophyRoomButton.Object.Active = emptyObject.Active = false;
        var task = new CompetitionChampionsTask();
        NetworkManager.I.Connect(new(task) { OnSuccess = () => SetContent(task.ChampionUsers!) });
    }

    public void SetContent(List<CompetitionChampionUser> championUsers)
    {
        champions = championUsers;
        // A single champion leaves the list without rows, so the note for an empty list appears
        // then too. Without champions, Math.Max keeps the count from becoming -1.
        emptyObject.Active = champions.Count <= 1;
        hallOfFameBase.SetItemCount(Math.Max(0, champions.Count - 1));
        if (champions is not [var last, ..]) return;
        lastChampion.Object.Active = trophyRoomButton.Object.Active = true;
        lastChampion.Set(last);
        trophyRoomButton.OpenUnless(last.ExhibitionAllow ? null : "CompetitionTrophyRoomClosed");
    }

    void GoToTrophies()
    {
        // The button becomes active only when SetContent has found a first champion, so index 0
        // exists.
        var last = champions[0];
        TrophyScene.ChangeScene(last.UserId == Player.User.User?.id ? null : new(last.UserId, last.SchoolNameCompletion()));
    }
}
