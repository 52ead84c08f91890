using Quorvin.Characters;

namespace Quorvin.GUI;

/// One of those who can trust the player more, or learn something by it.
public sealed class TrustDeepeningGirl : Component
{
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Text firstName = null!, rankText = null!;
    [Layout] readonly SceneObject newRank = null!, newSkill = null!;
    [Layout] readonly Marks steps = null!;

    public void Show(TrustDeepeningDialog.Growth growth)
    {
        var (now, then) = (growth.Now, growth.Then);
        face.Person = PersonIds.Of(growth.Profile);
        firstName.Value = Master.CharacterProfile.Get(growth.Profile)?.firstName ?? "";
        newRank.Active = then.Rank > now.Rank;
        newSkill.Active = growth.Learns;
        rankText.Value = $"{then.Rank}";
        steps.ShowTrust(growth.Profile, then);
    }
}
