using Quorvin.Characters;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.CharacterPortalTop;

/// A girl in the row of all girls; nobody beyond its ends.
public sealed class CharacterSelectListItem : Component
{
    const float SelectedScalingFactor = 1.2f, NotSelectedLight = 0.8f;

    [Layout] readonly Portrait image = null!;
    [Layout] readonly Button button = null!;

    public CharacterProfile? Profile { get; private set; }
    public Action? Clicked { get; set; }

    /// Her place, counted from whoever stood in the middle first.
    public int Place { get; private set; } = int.MinValue;

    protected override void OnCreated() => button.OnClick(() => Clicked?.Invoke());

    public void Set(int place, float x, CharacterProfile? profile)
    {
        (Place, Profile, Object.Active) = (place, profile, profile != null);
        Rect.Position = Rect.Position with { X = x };
        if (profile != null) image.Person = PersonIds.Of(profile.id);
    }

    /// She steps forward as she comes near the middle.
    /// <param name="nearness">1 right there, 0 a place away.</param>
    public void StepForward(float nearness)
    {
        Rect.Scale = new(1 + (SelectedScalingFactor - 1) * nearness);
        byte light = (byte)(255 * float.Lerp(NotSelectedLight, 1, nearness));
        image.Colour = new(light, light, light);
    }
}
