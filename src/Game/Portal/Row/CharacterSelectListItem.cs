using Quorvin.Characters;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.CharacterPortalTop;

/// A girl in the row; empty beyond its ends.
public sealed class CharacterSelectListItem : Component
{
    const float SelectedScalingFactor = 1.2f;

    /// Each girl has a fixed pose, which differs from that of her neighbors.
    static readonly string[] Poses = ["rest", "wave", "folded", "glove", "rest", "cheer", "bat"];

    CharacterProfile? characterProfile;

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Button button = null!;

    public Action? Clicked { get; set; }

    /// Her place in the row, relative to the first selected girl.
    public int Place { get; private set; } = int.MinValue;

    public int ProfileId => characterProfile?.id ?? 0;
    public string FullName => characterProfile switch
    {
        { IsOg: true } => Localize.I.Format("CharacterProfileNameWithOgLabel", characterProfile.FullName),
        _ => characterProfile?.FullName ?? "",
    };
    public string AlphabetName => characterProfile?.AboveName() ?? "";
    public (int Rank, int Level) Trust => Player.CharacterProfiles.GetOrCreateByProfileId(ProfileId).Step;

    protected override void OnCreated() => button.OnClick(() => Clicked?.Invoke());

    public void Set(int place, float x, CharacterProfile? profile)
    {
        Place = place;
        Rect.Position = Rect.Position with { X = x };
        if (profile == characterProfile) return;
        (characterProfile, Object.Active) = (profile, profile != null);
        figure.Leave();
        if (profile != null) (figure.Pose, figure.Person) = (Poses[profile.id % Poses.Length], PersonIds.Of(profile.id));
    }

    /// Moves her forward as she comes near the middle: 1 is the middle, 0 is one place away.
    public void SetSelected(float nearness) => Rect.Scale = new(1 + (SelectedScalingFactor - 1) * nearness);
}
