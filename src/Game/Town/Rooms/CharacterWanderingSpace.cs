using System.Runtime.InteropServices;
using Quorvin.Dirarorev;
using Quorvin.Model.Master;
using static Quorvin.TownMap.CharacterAllocator;

namespace Quorvin.WanderingSpace;

/// A room with the girls who are in it.
public sealed class CharacterWanderingSpace : Component
{
    /// Closer girls would cover each other.
    const float Distance = 96;

    /// If girls are closer, the text of one covers the errand mark of the other.
    const float Earshot = 300;

    /// The poses of girls who talk to each other, and of girls who are alone. They are used in turn.
    static readonly string[] InTalk = ["chat", "point"], Alone = ["browse", "wave"];

    readonly List<WanderingSdCharacter> girls = [];

    [Layout] readonly WanderingSdCharacter sdCharacterPrefab = null!;
    [Layout] readonly SceneObject markerRoot = null!;
    [Layout] readonly SimpleBGController? place;
    [Layout] readonly List<SimpleBGController> beyond = [];      // the area around the room, visible in windows of other shapes

    /// The part of the screen that no panel covers, from left to right.
    public (float Left, float Right) InSight { get; set; } = (16, 880);

    /// The upper limit for balloons, where a banner hangs in the room.
    public float EndOfWords { get; set; } = float.PositiveInfinity;

    public void SetTimeSlot(CommonDef.BackgroundTimeSlot time)
    {
        place?.SetTimeSlot(time);
        beyond.ForEach(part => part.SetTimeSlot(time));
    }

    /// Girls with a seat are placed first, and girls with an errand before the others.
    /// <param name="onQuestOrdered">Runs when the player has chosen a girl with an errand.</param>
    public void Deploy(IEnumerable<SpotCharacterData> people, Action<QuestStep>? onQuestOrdered = null)
    {
        girls.Clear();
        foreach (var marker in markerRoot.AllInChildren<CharacterSpawnMaker>()) marker.Object.DestroyChildren();
        var markers = markerRoot.AllInChildren<CharacterSpawnMaker>().Where(IsInSight).ToList();
        World.Random.Shuffle(CollectionsMarshal.AsSpan(markers));
        foreach (var somebody in people.OrderBy(somebody => somebody.PositionId == 0).ThenBy(somebody => !IsStone(somebody))
            .ThenBy(somebody => somebody.QuestStep == null))
        {
            var free = markers.FindAll(marker => marker.PositionId == somebody.PositionId);
            var best = IsStone(somebody) ? free.MinBy(marker => marker.Rect.Middle.X) : free.Find(marker => Nearest(marker) >= Distance) ?? free.MaxBy(Nearest);
            if (best is not { } marker)
            {
                Log.Info($"Girl {somebody.ProfileId} stays away: no place {somebody.PositionId} is free and in sight");
                continue;
            }
            markers.Remove(marker);
            var girl = sdCharacterPrefab.Object.Copy<WanderingSdCharacter>(marker.Object);
            girls.Add(girl);
            girl.Show(somebody, marker, this, onQuestOrdered);
        }
        Mingle();
    }

    /// The figure always stands in the same place.
    static bool IsStone(SpotCharacterData somebody) => somebody.QuestStep?.JizoStep == true;

    /// Girls with nobody between them talk to each other. The others look around, or greet the player.
    void Mingle()
    {
        var idle = girls.Where(girl => girl is { IsIdle: true, HasErrand: false }).OrderBy(girl => girl.Way.From).ToList();
        for (int i = 0, talks = 0, loners = 0; i < idle.Count; i++)
        {
            if (i + 1 < idle.Count && idle[i + 1].Way.From - idle[i].Way.From < 2 * Distance)
            {
                idle[i].Settle(InTalk[talks++ % InTalk.Length], facesLeft: false);
                idle[++i].Settle("browse", facesLeft: true);
            }
            else idle[i].Settle(Alone[loners++ % Alone.Length], facesLeft: idle[i].Rect.Middle.X < (InSight.Left + InSight.Right) / 2);
        }
    }

    bool IsInSight(CharacterSpawnMaker marker) => marker.Rect.Middle.X is var x && x - Distance / 2 >= InSight.Left && x + Distance / 2 <= InSight.Right;

    float Nearest(CharacterSpawnMaker marker) =>
        girls.Select(girl => Math.Abs(girl.Way.From - marker.Rect.Position.X)).DefaultIfEmpty(float.PositiveInfinity).Min();

    /// The current speaker. Others wait until she has finished, because two balloons would overlap.
    public WanderingSdCharacter? Talker(WanderingSdCharacter? besides = null) => girls.Find(girl => girl != besides && girl.Talks);

    public (float Left, float Right) RoomForAllWords => (InSight.Left, Math.Min(InSight.Right, EndOfWords));

    /// The area in which her balloon covers no errand mark.
    public (float Left, float Right) RoomForWords(WanderingSdCharacter speaker)
    {
        var (left, right) = RoomForAllWords;
        foreach (var other in girls.Where(other => other != speaker && other.HasErrand))
        {
            if (other.Mark.Left < speaker.Rect.Middle.X) left = Math.Max(left, other.Mark.Right);
            else right = Math.Min(right, other.Mark.Left);
        }
        return (left, right);
    }

    /// The range in which a girl can walk without covering others or being covered. If she
    /// speaks on the way, her balloon must not cover an errand mark either.
    public (float Left, float Right) RoomFor(WanderingSdCharacter girl)
    {
        var (here, left, right) = (girl.Way.From, float.NegativeInfinity, float.PositiveInfinity);
        foreach (var other in girls.Where(other => other != girl))
        {
            var (from, to) = other.Way;
            float apart = girl.HasErrand || other.HasErrand ? Earshot / 2 + 1 : Distance;
            if ((from + to) / 2 < here) left = Math.Max(left, Math.Max(from, to) + apart);
            else right = Math.Min(right, Math.Min(from, to) - apart);
        }
        return (Math.Min(left, here), Math.Max(right, here));
    }
}
