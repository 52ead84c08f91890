using System.Collections;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Scene;

// Resumes an interrupted match. At the title, the player's cards and team are not loaded yet, but the match needs them.
public sealed partial class TitleScene
{
    // The question may have been open for a long time.
    void RestoreMatch()
    {
        if (GivesUpDamagedMatch()) return;
        if (MatchRestoreManager.MatchRestorable) Run(RestoreMatchSequence());
        else OkCancelDialog.OpenSimpleDialog(Localize.I.Get("MatchRestoreConfirmTitle"), Localize.I.Get("MatchRestoreConfirmExpiredDescription"));
    }

    static bool GivesUpDamagedMatch()
    {
        if (!MatchRestoreManager.GiveUpWhenDamaged()) return false;
        OkCancelDialog.OpenSimpleDialog(Localize.I.Get("MatchRestoreConfirmTitle"), Localize.I.Get("MatchRestoreDamaged"));
        return true;
    }

    static IEnumerator RestoreMatchSequence()
    {
        var common = new TaskListInfo(
            new CharactersTask(), new CharacterMaterialsTask(), new CharacterProfilesTask(), new ItemsTask(), new MemorialLinkTask(),
            new UserTask(), new OrderTask(), new BuddiesTask(), new MypageTask(), new AdventuresTask(), new MatchRivalTask());
        yield return NetworkManager.I.RequestSerialAsync(common);
        if (!common.Success) yield break;
        // the requests depend on the data that has just arrived
        var further = new TaskListInfo(FurtherData.Requests().ToList());
        yield return NetworkManager.I.RequestSerialAsync(further);
        if (!further.Success) yield break;
        if (MatchRestoreManager.LoadRestoreInformation() is { } match) match.Mode.Resume(match);
        else MatchRestoreManager.GiveUp("its time ran out");
    }
}
