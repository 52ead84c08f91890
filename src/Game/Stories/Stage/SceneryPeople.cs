using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// Small figures of the club that belong to the scenery. Whoever comes on the stage has left her place there.
/// In a game she is back at it as soon as nobody stands before it.
public sealed class SceneryPeople : Component
{
    readonly HashSet<SmallFigure> away = [];

    /// The story tells of their game, so that nobody stands in for those who haven't joined yet.
    [Layout] readonly bool plays;

    protected override void OnCreated()
    {
        if (!plays) LetMembersStandIn();
    }

    /// Whoever hasn't joined yet isn't there: another girl has her place.
    void LetMembersStandIn()
    {
        var figures = Object.AllInChildren<SmallFigure>();
        var members = Player.Character.Characters.Select(card => PersonIds.Of(card.CharacterProfileId)).Distinct().ToList();
        if (members.Count == 0) return;     // a rehearsal
        var others = new Queue<string>(members.Except(figures.Select(figure => figure.Person)));
        foreach (var figure in figures.Where(figure => !members.Contains(figure.Person)))
            if (others.TryDequeue(out string? member)) figure.Person = member;
            else figure.Object.Active = false;
    }

    protected override void OnFrame()
    {
        var speakers = StageFigure.OnStage;
        foreach (var figure in Object.AllInChildren<SmallFigure>())
            if (speakers.Exists(speaker => speaker.Person == figure.Person))
            {
                figure.Object.Active = false;
                if (plays) away.Add(figure);
            }
        foreach (var figure in away.Where(figure => !speakers.Exists(speaker => speaker.Person == figure.Person)).ToArray())
        {
            figure.Object.Active = true;
            away.Remove(figure);
        }
    }
}
