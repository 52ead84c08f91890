/*
 * Lays the girls out in a scrolling grid whose rows are filled on demand. Refresh first downloads
 * the portraits, then rebuilds the list and tells the pool how many rows there are. The pool's
 * OnShow handler reads that list to fill each row.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// All girls of the club, and others who trust the player, several in a row. The team comes first, in its order.
public sealed class UniqueCharacterListView : Component
{
    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly int maxItemCount = 8;

    List<CharacterProfile> profileList = [];

    protected override void OnCreated() => scrollListPool.OnShow += (index, row) =>
    {
        foreach (var (k, item) in row.AllInChildren<CharacterTrustListItem>(inactive: true).Index())
        {
            // With 8 items in a row, item 3 of row 2 is entry 19. Items past the end are hidden.
            item.Object.Active = index * maxItemCount + k < profileList.Count;
            if (item.Object.Active) item.Set(profileList[index * maxItemCount + k]);
        }
    };

    public void Refresh() => CharacterProfileExtensions.UpdateProfileIcon(Master.CharacterProfile, () =>
    {
        int[] team = [.. Player.Team.GetCharactersInOrder().Select(card => card.CharacterProfileId)];
        var club = Player.Character.Characters.Select(card => card.CharacterProfileId).ToHashSet();
        // Team members sort by their place; the others share the key team.Length and keep their
        // master order, because OrderBy is stable.
        profileList = [.. Master.CharacterProfile.PlayableCharacterProfiles
            .Where(girl => club.Contains(girl.id) || Player.CharacterProfiles.GetByProfileId(girl.id) is { trustPoint: > 0 } or { trustRank: > 1 })
            .OrderBy(girl => Array.IndexOf(team, girl.id) is >= 0 and var place ? place : team.Length)];
        // Rounds up, so 17 girls at 8 in a row need 3 rows.
        scrollListPool.SetItemCount((profileList.Count + maxItemCount - 1) / maxItemCount, resetPosition: false);
    });
}
