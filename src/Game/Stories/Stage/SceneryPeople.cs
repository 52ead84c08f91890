using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// Small figures that belong to the scenery. Whoever comes on the stage has left her place there.
public sealed class SceneryPeople : Component
{
    protected override void OnFrame()
    {
        var speakers = StageFigure.OnStage;
        foreach (var figure in Object.AllInChildren<SmallFigure>())
            if (speakers.Exists(speaker => speaker.Person == figure.Person)) figure.Object.Active = false;
    }
}
