/*
 * Once the model check is done, the scene loads story and portal profiles in parallel, then shows
 * the permitted girls on the book pages. A click opens the girl's portal in its story view, and
 * going back leads to StoryListTopScene.
 */
namespace Quorvin.Scene;

/// The girls with stories, which are on their own pages.
[TipsTag("common")]
[SceneManifest("StoryListCharacter", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class StoryListCharacterScene : SceneBase<StoryListCharacterScene>
{
    [Layout] readonly BookPages characterSelect = null!;

    protected override void SceneStart() => DataHidingManager.CheckUpdateModel(() =>
    {
        // The check may answer after the player has left the scene.
        if (this.Alive()) UpdateList();
    });

    void UpdateList()
    {
        var (stories, portal) = (new CharacterStoryProfilesTask(), new PortalProfilesTask());
        NetworkManager.I.ConnectParallel(new(stories, portal, new MissionSheetTask(MissionSheet.Category.Character))
        {
            OnSuccess = () =>
            {
                if (!this.Alive()) return;
                // Girls of the own school are always listed, others only if the portal profiles
                // confirm them. Without a portal response the comparison with true fails, so the
                // others are hidden.
                var girls = stories.GetResult()
                    .Where(girl => girl.Category == PortalProfiles.OwnSchool || portal.PortalProfilesResponse?.Validate(girl.characterProfileId) == true)
                    .OrderByDescending(girl => girl.Priority).ToList();
                characterSelect.Show(girls.Count, (index, item) => item.Get<PlayerChapterListItem>()!.SetData(girls[index], Open));
            },
        });
    }

    static void Open(int profileId) =>
        CharacterPortalDetailScene.ChangeScene(new(profileId, CharacterPortalDetailScene.ViewMode.Story) { ComeFromStoryListCharacter = true });

    public override void SceneBackKeyDelegate() => StoryListTopScene.ChangeScene();
}
