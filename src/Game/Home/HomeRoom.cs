using Quorvin.Card;
using Quorvin.TownMap;
using Quorvin.WanderingSpace;
using static Quorvin.TownMap.CharacterAllocator;

namespace Quorvin.Scene.MyPage;

/// Where the club is at this time of the day. Nobody has an errand here.
public sealed class HomeRoom : Component
{
    const string WinVoice = "voice_052";
    const int Laughing = 1;     // as the lines number faces
    const int LongestLine = 20;

    /// So much nearer to the middle a comma has to be than the end of a sentence.
    const int BesideSentence = 4;

    [Layout] readonly EventPlates events = null!;
    [Layout] readonly float endOfWordsBesideEvents;

    CharacterWanderingSpace? room;
    TimePeriod time;

    protected override void OnFrame()
    {
        if (room != null && time != CharacterAllocator.TimeAtHome) Show();
        room?.EndOfWords = events.HangLow ? endOfWordsBesideEvents : float.PositiveInfinity;
    }

    /// False when there is no room to show.
    public bool Show()
    {
        Object.DestroyChildren();
        Object.Active = true;       // nobody who sleeps begins to talk or walk
        Object.Active = TownMapSpotLibrary.GetById(SpotEachTimePeriodLibrary.GetCurrentSpotId()) is { transferSpot: SpotTransferType.WanderingSpace } spot
            && Show(spot);
        return Object.Active;
    }

    bool Show(TownMapSpotData spot)
    {
        room = Layouts.Find(spot.transferSpotPath)?.Copy<CharacterWanderingSpace>(Object);
        if (room == null) return false;
        room.InSight = (108, 828);
        time = CharacterAllocator.TimeAtHome;
        room.SetTimeSlot(CardPlace.Now);
        room.Deploy(TownManager.GetMobSerifs(spot.id, time).Select(girl => Triumph.Current == null ? girl : Celebrating(girl)));
        return true;
    }

    /// She speaks of the victory first, and of her day when she is asked. Whoever isn't in the club has her day only.
    static SpotCharacterData Celebrating(SpotCharacterData girl) =>
        girl.MobSerif is { } line && Player.Character.Characters.Exists(card => card.CharacterProfileId == line.profileId)
            && AudioManager.I.ProfileLine(line.profileId, WinVoice)?.Text is { Length: > 0 } words
            ? new(line with
            {
                serifBeforeTap = InTwoLines(words), serifAfterTap = line.serifBeforeTap, facialBeforeTap = Laughing,
                motion = line.motion == (int)Motion.Stand ? (int)Motion.Happy : line.motion,
            }) : girl;

    /// What is said after a match is longer than what is said in a room.
    static string InTwoLines(string words)
    {
        int[] begins = [.. Enumerable.Range(1, words.Length - 1).Where(i => words[i - 1] is ' ' or '　' or '、' or '。' && words[i] is not ('　' or '」'))];
        if (words.Length <= LongestLine || begins.Length == 0) return words;
        int second = begins.MinBy(begin => Math.Abs(begin - words.Length / 2) + (words[begin - 1] == '、' ? BesideSentence : 0));
        return $"{words[..second].TrimEnd()}\n{words[second..]}";
    }

    public void Hide()
    {
        room = null;
        Object.DestroyChildren();
        Object.Active = false;
    }
}
