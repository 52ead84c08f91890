using System.Collections;
using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.Dirarorev;

/// People who are in a place anyway: pupils between two lessons, shoppers in a street. They get smaller with the distance.
public sealed class Bystanders : Component
{
    const float LeastRest = 0.8f, MostRest = 3, ShortRest = 0.1f, Nod = -2, NodTime = 0.3f, Leap = 14, LeapTime = 0.42f, Child = 0.78f;

    // Half the room that somebody on the stage takes up, and how long she needs to come there.
    const float Room = 190, Coming = 0.3f;

    /// At night lanterns and windows don't reach them.
    static readonly SKColor evening = new(255, 222, 200), night = new(158, 166, 214);

    /// Where in the picture the ground would end, and how much taller people are for each pixel below it.
    [Layout] readonly float horizon, growth = 1.2f;

    /// They belong to the club. Whoever comes on the stage has left her place here, like those before whom somebody stands there.
    [Layout] readonly bool members;

    /// They jump for joy.
    [Layout] readonly bool cheers;

    /// Those who take part in what is told here.
    public IEnumerable<string> Elsewhere { private get; set; } = [];

    List<Bystander> people = [];
    readonly HashSet<Bystander> gone = [];

    protected override void OnStarted()
    {
        people = Object.AllInChildren<Bystander>();
        var others = new Queue<string>(Others());
        bool isSummer = Object.InParents<SimpleBGController>()?.Place.EndsWith("-summer", StringComparison.Ordinal) == true;
        var light = StageLight.Now switch
        {
            CommonDef.BackgroundTimeSlot.Sunset => evening,
            CommonDef.BackgroundTimeSlot.Night => night,
            _ => SKColors.White,
        };
        foreach (var person in people)
        {
            person.Person = others.Dequeue();
            if (isSummer && person.Outfit == "school") person.Outfit = "summer";
            person.Stand((-person.Rect.Position.Y - horizon) * growth * (person.Outfit == "kid" ? Child : 1), light);
        }
        Run(Stir());
    }

    /// The same all day, so that nobody changes her face when the group does something else.
    IEnumerable<string> Others()
    {
        var chance = new Random((int)(TimeManager.ToGameDate(TimeManager.Now) - DateTime.UnixEpoch).TotalDays + (int)horizon);
        string[] strangers = [.. CharacterStudio.Game.Kit.Girls];
        chance.Shuffle(strangers);
        if (!members) return strangers;
        string[] club = [.. Player.Character.Characters.Select(card => PersonIds.Of(card.CharacterProfileId)).Distinct().Except(Elsewhere)];
        chance.Shuffle(club);
        return club.Concat(strangers);
    }

    protected override void OnFrame()
    {
        var speakers = StageFigure.OnStage;
        foreach (var person in people)
        {
            // Half a small person behind a large one looks like a mistake.
            bool goes = speakers.Exists(speaker => members && speaker.Person == person.Person || IsBehind(person, speaker));
            if (goes && gone.Add(person)) person.Object.GetOrAdd<Group>().FadeTo(0, Coming);
        }
    }

    static bool IsBehind(Bystander person, StageFigure speaker) =>
        MathF.Abs(person.Rect.ScreenPosition.X - speaker.Rect.ScreenPosition.X) < Room * speaker.Rect.Scale.X;

    /// Now and then somebody nods, or all take turns in the air.
    IEnumerator Stir()
    {
        var places = people.ConvertAll(person => person.Rect.Position);
        while (true)
        {
            yield return Wait.Seconds(cheers ? ShortRest : float.Lerp(LeastRest, MostRest, World.Random.NextSingle()));
            int who = World.Random.Next(people.Count);
            if (people[who].Object.HasTweens()) continue;
            people[who].Rect.JumpTo(places[who], cheers ? Leap : Nod, 1, cheers ? LeapTime : NodTime);
        }
    }
}
