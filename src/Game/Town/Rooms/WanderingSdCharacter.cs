using System.Collections;
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Model.Master;
using Quorvin.Seasons;
using static Quorvin.TownMap.CharacterAllocator;

namespace Quorvin.WanderingSpace;

/// A small girl in a room: she stands, sits or walks about, and sometimes says something.
public sealed class WanderingSdCharacter : Component
{
    const float IdleTime = 4, RandomRange = 6, MealPause = 6;

    /// She doesn't walk shorter distances.
    const float ShortestWay = 24;

    /// How much lower her head is when she sits, as a fraction of her height.
    const float SitsLower = 0.11f;

    /// Indexed by the numbers in the lines.
    static readonly string[]
        Outfits = ["match", "school", "summer", "practice", "track", "festival"],
        Faces = ["normal", "laugh", "laugh", "serious", "sad", "sad", "surprised"];

    /// Her look, and the one while the player listens to her.
    static readonly Dictionary<Motion, (string Pose, string Talking)> Poses = new()
    {
        [Motion.Sit] = ("sit", "sit"),
        [Motion.StandingEat] = ("snack", "stand"),
        [Motion.SitEat] = ("eat", "sit"),
        [Motion.Happy] = ("cheer", "stand"),
        [Motion.Sad] = ("droop", "stand"),
        [Motion.Shock] = ("startle", "stand"),
        [Motion.StandingDrink] = ("sip", "stand"),
        [Motion.SitDrink] = ("drink", "sit"),
    };

    /// Girls who aren't in the club wear the school uniform instead of the club's shirt.
    public static string? OutfitOf(int costume, int profile) => Wardrobe.InSeason(Outfits.ElementAtOrDefault(costume) switch
    {
        "practice" or "track" when Master.CharacterProfile.Get(profile)?.constancy == true
            && Player.Character.GetCharactersByProfileId(profile).Count == 0 => "school",
        var outfit => outfit,
    });

    public static string? OutfitOf(QuestStep step) => OutfitOf(step.costumeId, step.keyCharacterProfileId);

    [Layout] readonly SmallFigure character = null!;
    [Layout] readonly SpeechBubble speechBubble = null!;
    [Layout] readonly SceneObject questIcon = null!, jizo = null!;
    [Layout] readonly Rect overHead = null!;
    [Layout] readonly float speed;

    SpotCharacterData data = null!;
    CharacterSpawnMaker marker = null!;
    CharacterWanderingSpace room = null!;
    Action<QuestStep>? onQuestOrdered;
    Sequence? walk, meal;
    float goal;
    string ease = "";

    /// The start and the end of her walk.
    public (float From, float To) Way => (marker.Rect.Position.X + Rect.Position.X, marker.Rect.Position.X + goal);

    protected override void OnCreated()
    {
        Get<Button>().OnClick(OnTap);
        speechBubble.Closed = () =>
        {
            if (data.Afterwards?.Invoke() is { MobSerif: { } line } next)
            {
                data = next;
                speechBubble.SetWords(line.serifBeforeTap, line.serifAfterTap);
            }
            Look(data.MobSerif?.facialBeforeTap);
            if (Motion == Motion.Walk) GoOn(rests: true);
            else if (IsIdle) character.Motion = ease;
        };
    }

    Motion Motion => (Motion)data.Motion;
    (string Pose, string Talking) Pose => Poses.GetValueOrDefault(Motion, ("stand", "stand"));

    /// She is only standing, and can be interrupted.
    public bool IsIdle => !jizo.Active && !data.IsEager && Pose.Pose == "stand" && Motion != Motion.Walk;

    public bool Talks => speechBubble.Showing;

    /// Her first line.
    public string? Words => data.MobSerif?.serifBeforeTap;

    public bool HasErrand => data.QuestStep != null;

    /// The left and right edge of her errand mark.
    public (float Left, float Right) Mark => (questIcon.Rect.Middle.X - questIcon.Rect.Width / 2, questIcon.Rect.Middle.X + questIcon.Rect.Width / 2);

    public void Show(SpotCharacterData data, CharacterSpawnMaker marker, CharacterWanderingSpace room, Action<QuestStep>? onQuestOrdered)
    {
        (this.data, this.marker, this.room, this.onQuestOrdered) = (data, marker, room, onQuestOrdered);
        (speechBubble.Free, speechBubble.InSight) = (() => room.RoomForWords(this), () => room.RoomForAllWords);
        jizo.Active = data.QuestStep?.JizoStep == true;
        character.Object.Active = !jizo.Active;
        character.Shot = character.Shot with
        {
            Person = jizo.Active ? "" : PersonIds.Of(data.ProfileId), Outfit = OutfitOf(data.Costume, data.ProfileId), Mirrored = marker.FacesLeft,
        };
        character.Motion = ease = IsIdle && HasErrand ? "wave" : Pose.Pose;
        overHead.Position = new(0, jizo.Active ? jizo.Rect.Height - Rect.Height : Pose.Talking == "sit" ? -SitsLower * Rect.Height : 0);
        Look(data.MobSerif?.facialBeforeTap ?? data.QuestStep?.facial);
        // Her balloon takes the place of the mark.
        Watch(() => data.QuestStep != null && !Talks, waits => questIcon.Active = waits);
        speechBubble.FirstShow(data.MobSerif?.serifBeforeTap ?? Localize.I.Get(jizo.Active ? "SerifQuestTriggerJizo" : $"SerifQuestTrigger{data.ProfileId}"),
            data.MobSerif?.serifAfterTap ?? "", data.IsEager, () => room.Talker(this) != null || speechBubble.Cramped);
        if (Motion == Motion.Walk) GoOn(rests: false);
    }

    /// Her motion while the player isn't listening to her.
    public void Settle(string pose, bool facesLeft)
    {
        character.Shot = character.Shot with { Mirrored = facesLeft };
        character.Motion = ease = pose;
    }

    void OnTap()
    {
        if (data.QuestStep is { } step)
        {
            onQuestOrdered?.Invoke(step);
            return;
        }
        // She looks up only while the player listens to her.
        if (speechBubble.Showing)
        {
            Look(data.MobSerif!.facialAfterTap);
            Pause();
        }
        room.Talker(this)?.speechBubble.Hush();
        speechBubble.Show();
    }

    void Pause()
    {
        meal?.Stop();
        if (Motion == Motion.Walk) Stop();
        else character.Motion = Pose.Talking;
        if (Motion is Motion.StandingEat or Motion.SitEat or Motion.StandingDrink or Motion.SitDrink) meal = Run(GoOnWithMeal());
    }

    // She stops eating while she talks.
    IEnumerator GoOnWithMeal()
    {
        yield return Wait.Seconds(MealPause);
        character.Motion = Pose.Pose;
    }

    void Look(int? face) => character.Expression = Faces.ElementAtOrDefault(face ?? 0) ?? Faces[0];

    void GoOn(bool rests)
    {
        Stop();
        walk = Run(Walk(rests));
    }

    void Stop()
    {
        walk?.Stop();
        goal = Rect.Position.X;
        character.Motion = "stand";
    }

    IEnumerator Walk(bool rests)
    {
        while (true)
        {
            // She starts to walk only when all girls are placed.
            yield return rests ? Wait.Seconds(IdleTime + World.Random.NextSingle() * RandomRange) : null;
            rests = true;
            var (left, right) = room.RoomFor(this);
            float way = float.Lerp(Math.Max(marker.LeftLimit, left - marker.Rect.Position.X), Math.Min(marker.RightLimit, right - marker.Rect.Position.X),
                World.Random.NextSingle()) - Rect.Position.X;
            if (Math.Abs(way) < ShortestWay) continue;
            goal = Rect.Position.X + way;
            character.Shot = character.Shot with { Mirrored = way < 0 };
            character.Motion = "walk";
            while (way != 0)
            {
                yield return null;
                float step = Math.Clamp(way, -speed * World.Delta, speed * World.Delta);
                Rect.Position += new Vector2(step, 0);
                way -= step;
            }
            character.Motion = "browse";
        }
    }
}
