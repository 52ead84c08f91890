using System.Collections;
using System.Numerics;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.GUI.ExternalLink;
using Quorvin.PlayProfileVoice;

namespace Quorvin.Scene;

/// The server is closed for a while, and says why.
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
        fullScreenButton.OnOneClick(() => MaintenanceVoice.Play(profileId));
    }

    protected override void SceneStart()
    {
        profileId = HomeCharacterVoiceSettings.Get() is var home && AudioManager.I.CanPlayVoiceSystem(home) ? home : FirstCharacter;
        character.Person = PersonIds.Of(profileId);
        textMessageBody.Value = LineBreak.Replace(MaintenanceContents.Message, "\n");
        messageScroll.NormalizedPosition = Vector2.UnitY;
        retryButton.Interactable = false;
        Run(OfferRetry());
        if (MaintenanceContents.RetryTimer > 0) Run(WaitForEnd());
    }

    /// There is no other way than to wait.
    public override void SceneBackKeyDelegate() { }

    IEnumerator OfferRetry()
    {
        yield return Wait.Seconds(retryMillisecond / 1000f);
        retryButton.Interactable = true;
    }

    // By the clock on the wall: this machine may sleep meanwhile. As long as the server wants more time, the title would
    // only lead back here, and take away what the player is reading.
    IEnumerator WaitForEnd()
    {
        var question = new TitleTask();
        do
        {
            while (TimeManager.Now < MaintenanceContents.EndTime) yield return Wait.Seconds(1);
            yield return question.StartTask();
            MaintenanceContents.RetryTimer = question.RetryInterval;
        }
        while (question.RetryInterval > 0);
        BackToTitle();
    }

    static void BackToTitle()
    {
        MaintenanceContents.RetryTimer = 0;     // another closure may not say when it ends
        TitleScene.ChangeScene();
    }

    [GeneratedRegex("<br>", RegexOptions.IgnoreCase)]
    private static partial Regex LineBreak { get; }
}
