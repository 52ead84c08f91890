using System.Collections;
using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.Dirarorev;

/// People in the background of a place: students between lessons, shoppers in a street. They are smaller in the distance.
public sealed class Bystanders : Component
{
    const float LeastRest = 0.8f, MostRest = 3, ShortRest = 0.1f, Nod = -2, NodTime = 0.3f, Leap = 14, LeapTime = 0.42f, Child = 0.78f;

    // Half the width of a person on the stage, and the seconds that she needs to enter.
    const float Room = 190, Coming = 0.3f;

    /// At night the light of lanterns and windows doesn't reach them.
    static readonly SKColor Evening = new(255, 222, 200), Night = new(158, 166, 214);

    /// The horizon in the picture, and how much taller people are for each pixel below it.
    [Layout] readonly float horizon, growth = 1.2f;

    /// They are members of the club. A member who enters the stage disappears here, and so do those whom somebody on the stage covers.
    [Layout] readonly bool members;

    /// They jump for joy.
    [Layout] readonly bool cheers;

    /// The people who take part in the current scene.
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
            CommonDef.BackgroundTimeSlot.Sunset => Evening,
            CommonDef.BackgroundTimeSlot.Night => Night,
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

    /// Depends on the date, so that they don't change when the group has another activity.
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
            // A small person who is half hidden behind a large one would look like a mistake.
            bool goes = speakers.Exists(speaker => members && speaker.Person == person.Person || IsBehind(person, speaker));
            if (goes && gone.Add(person)) person.Object.GetOrAdd<Group>().FadeTo(0, Coming);
        }
    }

    static bool IsBehind(Bystander person, StageFigure speaker) =>
        MathF.Abs(person.Rect.ScreenPosition.X - speaker.Rect.ScreenPosition.X) < Room * speaker.Rect.Scale.X;

    /// Now and then one of them nods, or all jump in turn.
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
