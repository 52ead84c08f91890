/*
 * Shows the maintenance message beside a character, and leads back to the title by button or by
 * itself. SceneStart fills the view and starts OfferRetry, which enables the button after a delay,
 * and WaitForEnd if a retry timer is set, which asks again once the end time has passed. Both ways
 * go through BackToTitle, which clears the timer in MaintenanceContents.
 */
using System.Collections;
using System.Numerics;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.GUI.ExternalLink;
using Quorvin.PlayProfileVoice;

namespace Quorvin.Scene;

/// The server is closed for maintenance, and gives a reason.
[SceneManifest("Maintenance", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class MaintenanceScene : SceneBase<MaintenanceScene>
{
    const int FirstCharacter = 1;

    [Layout] readonly Button informationButton = null!, officialSiteButton = null!, retryButton = null!, fullScreenButton = null!;
    [Layout] readonly ScrollView messageScroll = null!;
    [Layout] readonly Text textMessageBody = null!;
    [Layout] readonly LiveFigure character = null!;
    [Layout] readonly int retryMillisecond = 15000;

    int profileId;

    protected override void OnCreated()
    {
        MaintenanceVoice.Reset();
        informationButton.OnOneClick(() =>
        {
            CrashService.LogEvent("AnnouncementLog", "From", "Maintenance");
            AnnouncementScene.ChangeScene(new());
        });
        officialSiteButton.OnOneClick(() => ExternalLink.OpenURL(GameDefine.OfficialHomepageUrl));
        retryButton.OnOneClick(BackToTitle);
        // Reads profileId at the click, so it gets the value that SceneStart sets later.
        fullScreenButton.OnOneClick(() => MaintenanceVoice.Play(profileId));
    }

    protected override void SceneStart()
    {
        // Takes the home character if her voice can be played, otherwise the first one, so that
        // picture and voice belong together.
        profileId = HomeCharacterVoiceSettings.Get() is var home && AudioManager.I.CanPlayVoiceSystem(home) ? home : FirstCharacter;
        character.Person = PersonIds.Of(profileId);
        textMessageBody.Value = LineBreak.Replace(MaintenanceContents.Message, "\n");
        messageScroll.NormalizedPosition = Vector2.UnitY;
        retryButton.Interactable = false;
        Run(OfferRetry());
        if (MaintenanceContents.RetryTimer > 0) Run(WaitForEnd());
    }

    /// The player can only wait.
    public override void SceneBackKeyDelegate() { }

    IEnumerator OfferRetry()
    {
        // The default of 15000 gives 15 seconds; dividing by a float keeps fractions, so 1500
        // gives 1.5.
        yield return Wait.Seconds(retryMillisecond / 1000f);
        retryButton.Interactable = true;
    }

    // Uses the system clock, because the computer may sleep in the meantime. As long as the maintenance
    // continues, the title would only lead back here and interrupt the player's reading.
    IEnumerator WaitForEnd()
    {
        var question = new TitleTask();
        do
        {
            while (TimeManager.Now < MaintenanceContents.EndTime) yield return Wait.Seconds(1);
            // An interval above 0 means that the maintenance goes on, and the loop returns to
            // waiting. EndTime is read anew at each check, so a changed end counts at once.
            yield return question.StartTask();
            MaintenanceContents.RetryTimer = question.RetryInterval;
        }
        while (question.RetryInterval > 0);
        BackToTitle();
    }

    static void BackToTitle()
    {
        MaintenanceContents.RetryTimer = 0;     // the next maintenance may have no end time
        TitleScene.ChangeScene();
    }

    [GeneratedRegex("<br>", RegexOptions.IgnoreCase)]
    private static partial Regex LineBreak { get; }
}
