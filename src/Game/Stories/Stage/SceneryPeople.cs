using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// Small figures of club members in a background. A member who enters the stage disappears there.
/// In a game she reappears as soon as nobody stands in front of her place.
public sealed class SceneryPeople : Component
{
    readonly HashSet<SmallFigure> away = [];

    /// The story is about their game, so members who haven't joined yet aren't replaced.
    [Layout] readonly bool plays;

    protected override void OnCreated()
    {
        if (!plays) LetMembersStandIn();
    }

    /// Members who haven't joined yet are replaced by other girls.
    void LetMembersStandIn()
    {
        var figures = Object.AllInChildren<SmallFigure>();
        var members = Player.Character.Characters.Select(card => PersonIds.Of(card.CharacterProfileId)).Distinct().ToList();
        if (members.Count == 0) return;     // the drama is only rehearsed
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
