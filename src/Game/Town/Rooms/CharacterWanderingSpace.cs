using Quorvin.Dirarorev;
using Quorvin.Model.Master;
using static Quorvin.TownMap.CharacterAllocator;

namespace Quorvin.WanderingSpace;

/// A room with those who are there now.
public sealed class CharacterWanderingSpace : Component
{
    [Layout] readonly WanderingSdCharacter sdCharacterPrefab = null!;
    [Layout] readonly SceneObject markerRoot = null!;
    [Layout] readonly SimpleBGController place = null!;

    public void SetTimeSlot(CommonDef.BackgroundTimeSlot time) => place.SetTimeSlot(time);

    /// Whoever wants a seat of her own is placed first.
    /// <param name="onQuestOrdered">A girl with an errand was chosen.</param>
    public void Deploy(IEnumerable<SpotCharacterData> people, Action<QuestStep>? onQuestOrdered = null)
    {
        var markers = markerRoot.AllInChildren<CharacterSpawnMaker>().ToArray();
        World.Random.Shuffle(markers);
        foreach (var marker in markers)
        {
            marker.Object.DestroyChildren();
            marker.Free = true;
        }
        foreach (var somebody in people.OrderBy(somebody => somebody.PositionId == 0))
        {
            if (Array.Find(markers, marker => marker.Free && marker.PositionId == somebody.PositionId) is not { } marker)
            {
                Log.Error($"初期位置が見つかりません profileId : {somebody.ProfileId}, positionId : {somebody.PositionId}");
                continue;
            }
            marker.Free = false;
            sdCharacterPrefab.Object.Copy<WanderingSdCharacter>(marker.Object).Show(somebody, marker, onQuestOrdered);
        }
    }
}
