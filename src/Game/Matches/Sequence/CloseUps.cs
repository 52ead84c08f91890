namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// Picks some of the ordinary plays for a close view: every fourth one, never the same scene twice in a row, and always the plays
/// that get more time.
sealed class CloseUps
{
    const int Between = 3;

    static readonly PerWorld<bool> HasDived = new(() => false);

    int passed = Between;
    string last = "";

    /// No steal of second base looks like the last one, even if that was in another match.
    public static string NextSteal() => (HasDived.Value = !HasDived.Value) ? "StealHeadfirst" : "Steal";

    /// Called when a close view was shown because it decided something.
    public void Note(string name) => last = name;

    /// Null if the play is only shown on the field.
    public string? Pick(IUsableAtBat atBat)
    {
        if (atBat.DefensePlayer == Position.Index.Catcher) return null;     // the catcher is already right in front of the camera
        string name = BallisticAnimationController.PickAnimation(atBat)[0];
        if ((passed++ < Between || name == last) && !Finale.HasItsTime(atBat)) return null;
        (passed, last) = (0, name);
        return name;
    }
}
