using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// People who are in a place anyway: pupils between two lessons, shoppers in a street. They get smaller with the distance.
public sealed class Bystanders : Component
{
    const float LeastRest = 0.8f, MostRest = 3, Nod = -2, NodTime = 0.3f;

    /// Where in the picture the ground would end, and how much taller people are for each pixel below it.
    [Layout] readonly float horizon, growth = 1.2f;

    /// They belong to the club. Whoever comes on the stage has left her place here.
    [Layout] readonly bool members;

    List<Bystander> people = [];

    protected override void OnStarted()
    {
        people = Object.AllInChildren<Bystander>();
        var others = new Queue<string>(Others());
        bool isSummer = Object.InParents<SimpleBGController>()?.Place.EndsWith("-summer", StringComparison.Ordinal) == true;
        foreach (var person in people)
        {
            person.Person = others.Dequeue();
            if (isSummer && person.Outfit == "school") person.Outfit = "summer";
            person.Stand((-person.Rect.Position.Y - horizon) * growth, StageLight.Of(StageLight.Now));
        }
        Run(Talk());
    }

    IEnumerable<string> Others()
    {
        string[] strangers = [.. CharacterStudio.Game.Kit.Girls];
        World.Random.Shuffle(strangers);
        if (!members) return strangers;
        string[] club = [.. Player.Character.Characters.Select(card => PersonIds.Of(card.CharacterProfileId)).Distinct()];
        World.Random.Shuffle(club);
        return club.Concat(strangers);
    }

    protected override void OnFrame()
    {
        if (!members) return;
        var speakers = StageFigure.OnStage;
        foreach (var person in people)
            if (speakers.Exists(speaker => speaker.Person == person.Person)) person.Object.Active = false;
    }

    /// Now and then somebody nods.
    IEnumerator Talk()
    {
        var places = people.ConvertAll(person => person.Rect.Position);
        while (true)
        {
            yield return Wait.Seconds(float.Lerp(LeastRest, MostRest, World.Random.NextSingle()));
            int who = World.Random.Next(people.Count);
            people[who].Rect.JumpTo(places[who], Nod, 1, NodTime);
        }
    }
}
