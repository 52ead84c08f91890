/*
 * Adapts the menu cards to one girl and reports which view the player picks. Show sets the
 * pictures, hides or locks what she doesn't offer and counts the news; CountNews can also be
 * called alone when the player's data has changed. Choices go out through Chosen, but trust opens
 * a scene of its own and the buddy button works through its Door.
 */
using Quorvin.Characters;
using Quorvin.Scene.Mission;
using Quorvin.TownMap.Data;
using static Quorvin.Scene.CharacterPortalDetailScene;

namespace Quorvin.Scene.CharacterPortalDetail;

/// The menu of a girl's page. Its cards show pictures of her.
public sealed class PortalMenu : Component
{
    [Layout] readonly Button storyButton = null!, voiceButton = null!, trustButton = null!, missionButton = null!, recommendButton = null!,
        townMapButton = null!, buddyButton = null!;
    [Layout] readonly CountPopupBalloon storyBalloon = null!, missionBalloon = null!;
    [Layout] readonly SceneObject trustBalloon = null!, visitorNote = null!;
    [Layout] readonly List<Portrait> portraits = [];
    [Layout] readonly List<SmallFigure> figures = [];

    int profileId;

    public Action<ViewMode>? Chosen { get; set; }

    protected override void OnCreated()
    {
        foreach (var (button, view) in new[]
        {
            (storyButton, ViewMode.Story), (voiceButton, ViewMode.Voice), (missionButton, ViewMode.Mission), (recommendButton, ViewMode.Recommend),
            (townMapButton, ViewMode.TownMap),
        }) button.OnOneClick(() => Chosen?.Invoke(view));
        trustButton.OnOneClick(GoToTrustScene);
    }

    public void Show(int profileId, bool hasVoices)
    {
        // Must come first, because SetInvalidContentsActive and CountNews read the field.
        this.profileId = profileId;
        string person = PersonIds.Of(profileId);
        portraits.ForEach(portrait => portrait.Person = person);
        figures.ForEach(figure => figure.Person = person);
        SetInvalidContentsActive();
        voiceButton.Interactable = hasVoices;
        // A locked button explains itself with a hint; null takes the hint away again for a girl
        // who has voices.
        voiceButton.Get<Hint>()!.WordsKey = hasVoices ? null : "CharacterPortalVoicesLocked";
        CountNews();
    }

    // Hides buttons that don't apply to girls from her school.
    void SetInvalidContentsActive()
    {
        bool own = Master.CharacterProfile.Get(profileId)?.category == PortalProfiles.OwnSchool;
        recommendButton.Object.Active = buddyButton.Object.Active = own;
        buddyButton.Get<Door>()!.Place = $"{PairPlace.Name}/{profileId}";
        visitorNote.Active = !own;
        // Looks at master data, not at the player's progress: one mission aimed at her on a sheet
        // of the Character category is enough.
        missionButton.Object.Active = Master.Mission.Any(mission => mission.targetId == profileId
            && Master.MissionSheet.Get(mission.missionSheetId)?.category == (int)MissionSheet.Category.Character);
        // Needs an open town map, and a started quest or a line of speech for at least one profile
        // of the same character, not necessarily this one.
        townMapButton.Object.Active = Places.FindOpen("townmap") != null && Master.CharacterProfile.GetSameCharacterProfileIdsByProfileId(profileId)
            .Exists(id => Player.Quest.ExistStartQuestByProfileId(id) || MobSerifLibrary.ExistMobSerif(id));
    }

    /// Shows the numbers of new things behind the buttons.
    public void CountNews()
    {
        // Data that hasn't been loaded, or has no entry for her, counts as 0.
        storyBalloon.Count = Player.CharacterStory.Data?.GetValueOrDefault(profileId)?.NewCount() ?? 0;
        missionBalloon.Count = Player.Mission.ReceivableRewardCount(CharacterMissionLibrary.I?.GetMissionSheetId(profileId) ?? 0);
        trustBalloon.Active = Player.CharacterProfiles.CanLevelUp(profileId);
    }

    void GoToTrustScene() => CharacterTrustDetailScene.ChangeScene(new(profileId), SceneOption.Additive);
}
