using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// All girls who play, several in a row. Whose next level can be paid comes first, then who of the team can learn a skill.
public sealed class UniqueCharacterListView : Component
{
    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly int maxItemCount = 8;

    List<CharacterProfile> profileList = [];
    HashSet<int> learners = [];

    protected override void OnCreated() => scrollListPool.OnShow += (index, row) =>
    {
        foreach (var (k, item) in row.AllInChildren<CharacterTrustListItem>(inactive: true).Index())
        {
            item.Object.Active = index * maxItemCount + k < profileList.Count;
            if (item.Object.Active) item.Set(profileList[index * maxItemCount + k], learners);
        }
    };

    public void Refresh() => CharacterProfileExtensions.UpdateProfileIcon(Master.CharacterProfile, () =>
    {
        learners = [.. Player.CharacterProfiles.Learners];
        profileList = [.. Master.CharacterProfile.PlayableCharacterProfiles.OrderByDescending(girl => Player.CharacterProfiles.CanLevelUp(girl.id))
            .ThenByDescending(girl => learners.Contains(girl.id))];
        scrollListPool.SetItemCount((profileList.Count + maxItemCount - 1) / maxItemCount, resetPosition: false);
    });
}
