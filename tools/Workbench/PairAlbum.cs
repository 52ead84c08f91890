using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Tutorial;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The album of a school in which some girls know each other well.
static class PairAlbum
{
    const int First = 1, Second = 3;

    /// <param name="page">"Page" opens the page of two girls.</param>
    public static void Enter(string page)
    {
        ServerConstants.Read();
        TutorialData.SetTipsDisplayed([TutorialTipsType.BuddyAlbum], true);
        Player.Buddies.Set(new() { buddies = [Pair(First, Second, 3), Pair(First, 15, 1), Pair(First, 31, 5)] });
        if (page == "Page") BuddyAlbumDetailScene.ChangeScene(new(Second, First, Player.Buddies.GetByProfileId(First, Second)));
        else BuddyAlbumScene.ChangeScene(new(First));
    }

    static PlayerBuddy Pair(int one, int other, int level) => new() { primaryProfileId = one, secondaryProfileId = other, level = level, point = 240 };
}
