namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// Picks some of the ordinary plays for a look from close by: every fourth one, and never the same scene twice in a row, but always one that has its time.
sealed class CloseUps
{
    const int Between = 3;

    int passed = Between;
    string last = "";

    /// Another one has been seen because it decided something.
    public void Note(string name) => last = name;

    /// Null for a play that the field shows.
    public string? Pick(IUsableAtBat atBat)
    {
        if (atBat.DefensePlayer == Position.Index.Catcher) return null;     // right before the eye
        string name = BallisticAnimationController.PickAnimation(atBat)[0];
        if ((passed++ < Between || name == last) && !Finale.HasItsTime(atBat)) return null;
        (passed, last) = (0, name);
        return name;
    }
}
