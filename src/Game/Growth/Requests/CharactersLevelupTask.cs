using Quorvin.Model;

namespace Quorvin.Network;

/// Raises a card with the experience of others, which are used up.
/// <param name="excesses">The points that the player gives to each status, when the card breaks its limit.</param>
public class CharactersLevelupTask(
    ulong characterId, IEnumerable<ulong> characterIds, IEnumerable<CharacterMaterialParam> materials, Dictionary<string, int>? excesses = null)
    : ApiTask<CharactersLevelup>(Put, $"/characters/{characterId}/levelup")
{
    readonly List<ulong> stuffs = [.. characterIds.Distinct()];

    public LevelupQuality ResponseLevelupQuality => Answer?.levelupQuality ?? LevelupQuality.Normal;

    protected override void PrepareRequest()
    {
        AddRequestBody("stuffs", stuffs);
        AddRequestBody("materials", materials);
        if (excesses != null) AddRequestBody("excesses", excesses);
    }

    protected override void UpdateModel()
    {
        if (Answer?.character is not { } raised) return;
        Player.Character.Update([raised]);
        foreach (ulong id in stuffs) Player.Character.Remove(id);
        CharacterMaterialParam.Take(materials);
        if (Player.MemorialLink.Data?.memorialLinks?.Find(link => link.LinkUserCharacterId == raised.id) is { } link)
        {
            link.BaseCharacter?.RefreshStatus();
            if (excesses != null) link.CheckExcessAndRefreshLevel();
        }
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteCharacterLevelup);
    }
}
