/*
 * Pairs a scrolling list of members with a detail page. SceneStart updates the icons, then builds
 * the sorted list and selects a girl; later taps on rows reach the same OnSelected. Rows read
 * profiles and selectedId whenever they are shown, so both must be current before the list is
 * refreshed.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// Introduces the members of the club, one by one.
[TipsTag("common")]
[SceneManifest("CharacterProfileNote", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterProfileNoteScene : SceneBase<CharacterProfileNoteScene>
{
    const int DefaultId = 1;

    [Layout] readonly ScrollListPool uniqueCharacterList = null!;
    [Layout] readonly CharacterProfileNoteFeature featureComponent = null!;
    [Layout] readonly TapInterceptor interceptor = null!;

    List<CharacterProfile> profiles = [];
    int selectedId = DefaultId;

    protected override void OnCreated()
    {
        // Opening the scene is enough to clear the "new" mark on the button that leads here.
        CharacterProFileNoteCommon.SetNewDone();
        featureComponent.Object.Active = false;
        uniqueCharacterList.OnShow += (index, row) =>
        {
            var item = row.Get<UniqueCharacterListItem>()!;
            item.Initialize(profiles[index].id, OnSelected, interceptor);
            item.SetCursorActive(profiles[index].id == selectedId);
        };
    }

    protected override void SceneStart() => Master.CharacterProfile.UpdateProfileIcon(() =>
    {
        // Only profiles with constancy set are listed, highest priority first.
        profiles = [.. Master.CharacterProfile.Where(profile => profile.constancy).OrderByDescending(profile => profile.priority)];
        uniqueCharacterList.SetItemCount(profiles.Count);
        OnSelected(selectedId);
    });

    void OnSelected(int id)
    {
        // An id that isn't in the list changes nothing, so the detail page stays hidden if the
        // first selection fails.
        if (profiles.Find(profile => profile.id == id) is not { } chosen) return;
        selectedId = id;
        // Redraws the rows to move the cursor, but keeps the scroll position.
        uniqueCharacterList.Refresh(resetPosition: false);
        featureComponent.Object.Active = true;
        featureComponent.SetAll(chosen);
    }
}
