using Quorvin.Characters;

namespace Quorvin.GUI;

/// A girl whose trust can rise, or who can learn a skill, with her new level.
public sealed class TrustDeepeningGirl : Component
{
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Text firstName = null!, rankText = null!;
    [Layout] readonly SceneObject newRank = null!;

    public void Show(TrustDeepeningDialog.Growth growth)
    {
        face.Person = PersonIds.Of(growth.Profile);
        firstName.Value = Master.CharacterProfile.Get(growth.Profile)?.firstName ?? "";
        newRank.Active = growth.Then.Rank > growth.Now.Rank;
        rankText.Value = $"{growth.Then.Rank}";
    }
}
