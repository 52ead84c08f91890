/*
 * Shows one person in a selectable list and reports her profile id when tapped. The owner calls
 * Initialize with the callback and the interceptor, and moves the cursor through SetCursorActive.
 */
using Quorvin.Characters;

namespace Quorvin.Scene;

/// A girl in a list of people: her face, her class and her name.
public sealed class UniqueCharacterListItem : Component
{
    [Layout] readonly Portrait imageThumbnail = null!;
    [Layout] readonly Text textGradeAndClass = null!, textFullName = null!;
    [Layout] readonly SceneObject imageSelectedCursor = null!;
    [Layout] readonly Button buttonSelf = null!;

    Action<int>? onSelected;
    TapInterceptor? tapInterceptor;

    public int ProfileId { get; private set; }

    protected override void OnCreated() => buttonSelf.OnOneClick(() =>
    {
        // The interceptor covers the screen before the callback runs, so a second tap can't land
        // during it.
        tapInterceptor?.Activate();
        onSelected?.Invoke(ProfileId);
    });

    public void Initialize(int id, Action<int> onSelected, TapInterceptor interceptor)
    {
        (ProfileId, this.onSelected, tapInterceptor) = (id, onSelected, interceptor);
        imageThumbnail.Person = PersonIds.Of(id);
        // Without a profile only the portrait changes; the texts stay as they were.
        if (Master.CharacterProfile.Get(id) is not { } profile) return;
        textGradeAndClass.Value = Localize.I.Format("CharacterProfileGradeAndClass", profile.schoolGrade, profile.schoolClass);
        // For an Og the class is hidden, and the name gets a label instead.
        textGradeAndClass.Object.Active = !profile.IsOg;
        textFullName.Value = profile.IsOg ? Localize.I.Format("CharacterProfileNameWithOgLabel", profile.FullName) : profile.FullName;
    }

    public void SetCursorActive(bool active) => imageSelectedCursor.Active = active;
}
