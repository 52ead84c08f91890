using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// All girls who play, several in a row. Those of the team come first, in its order.
public sealed class UniqueCharacterListView : Component
{
    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly int maxItemCount = 8;

    List<CharacterProfile> profileList = [];

    protected override void OnCreated() => scrollListPool.OnShow += (index, row) =>
    {
        foreach (var (k, item) in row.AllInChildren<CharacterTrustListItem>(inactive: true).Index())
        {
            item.Object.Active = index * maxItemCount + k < profileList.Count;
            if (item.Object.Active) item.Set(profileList[index * maxItemCount + k]);
        }
    };

    public void Refresh() => CharacterProfileExtensions.UpdateProfileIcon(Master.CharacterProfile, () =>
    {
        int[] team = [.. Player.Team.GetCharactersInOrder().Select(card => card.CharacterProfileId)];
        profileList = [.. Master.CharacterProfile.PlayableCharacterProfiles.OrderBy(girl => Array.IndexOf(team, girl.id) is >= 0 and var place ? place : team.Length)];
        scrollListPool.SetItemCount((profileList.Count + maxItemCount - 1) / maxItemCount, resetPosition: false);
    });
}
