/*
 * Lists the girls of one category and lets a combo box change the category. SceneStart requests
 * the profiles together with the character missions, and Show then builds the combo box and the
 * list around the requested girl. Later choices come in through OnCharacterCategory, which uses
 * comboBoxItemList to turn a position in the box back into a category.
 */
using Quorvin.Scene.CharacterPortalTop;

namespace Quorvin.Scene;

/// All girls, side by side on the school ground.
[TipsTag("common")]
[SceneManifest("CharacterPortalTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterPortalTopScene : SceneBase<CharacterPortalTopScene, CharacterPortalTopScene.Argument>
{
    const int ProfileIdDefault = 1;

    /// The girl in the middle.
    public sealed record Argument(int ProfileId);

    [Layout] readonly CharacterSelectList characterSelectList = null!;
    [Layout] readonly ComboBoxCharacterClassification comboBox = null!;
    [Layout] readonly SceneObject animatorForCharacters = null!, animatorForUI = null!;

    PortalProfiles portalProfiles = new();
    int[] comboBoxItemList = [];

    /// <summary>
    /// Everything stays hidden until Show has the server's answer.
    /// </summary>
    protected override void OnCreated() => comboBox.Object.Active = animatorForCharacters.Active = animatorForUI.Active = false;

    protected override void SceneStart(Argument? argument)
    {
        var profiles = new PortalProfilesTask();
        NetworkManager.I.Connect(new(profiles, new MissionSheetTask(MissionSheet.Category.Character))
        {
            OnSuccess = () =>
            {
                portalProfiles = profiles.PortalProfilesResponse ?? new();
                Show(argument?.ProfileId ?? ProfileIdDefault);
            },
        });
    }

    // The back button leads home, no matter where the player came from, because a girl's page also leads here.
    public override void SceneBackKeyDelegate() => MyPageScene.ChangeScene();

    void Show(int profileId)
    {
        // A girl without master data falls back to the category of the player's own school.
        int category = Master.CharacterProfile.Get(profileId)?.category ?? PortalProfiles.OwnSchool;
        // The own school is always listed, the others only if they have girls. The box counts from
        // 1: with guests but no rivals, choice 2 reads index 1, which is Guests.
        comboBoxItemList =
        [
            PortalProfiles.OwnSchool,
            .. new[] { PortalProfiles.RivalSchool, PortalProfiles.Guests }.Where(other => portalProfiles.OfCategory(other).Count > 0),
        ];
        // With a single category there is nothing to choose.
        comboBox.Object.Active = comboBoxItemList.Length > 1;
        if (comboBox.Object.Active) comboBox.Set(comboBoxItemList, Array.IndexOf(comboBoxItemList, category), OnCharacterCategory);
        animatorForCharacters.Active = animatorForUI.Active = true;
        SetCharacters(profileId, category);
    }

    /// The most prominent group comes first.
    void OnCharacterCategory(int comboBoxIndex) => SetCharacters(0, comboBoxItemList[comboBoxIndex - 1]);

    /// <summary>
    /// A change of category passes 0 as profileId, which asks for no particular girl.
    /// </summary>
    void SetCharacters(int profileId, int category) => characterSelectList.Set(profileId, portalProfiles.OfCategory(category), portalProfiles);
}
