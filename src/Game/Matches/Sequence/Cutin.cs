namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Animation.NeoStage;
using static Quorvin.Match.Game.Ui.Directing;

/// Decides which moments get a scene of their own. Null when this one doesn't.
public sealed class Cutin : Component
{
    public Libretto? GetClimaxOffense(SceneObject parent, Frequently frequency) => null;
    public Libretto? GetClimaxDefense(SceneObject parent, Frequently frequency) => null;
    public Libretto? GetTurning(SceneObject parent, Frequently frequency) => null;
    public Libretto? GetStopInfomationCutIn(SceneObject parent, bool isCustom) => null;
    public Libretto[]? GetTideBreaks(SceneObject parent) => null;
    public Libretto? GetAutoTacticsArt() => null;
    public Libretto? GetAllyTimelyHit(SceneObject parent, Frequently frequency) => null;
    public Libretto? GetDefensePreventAllyPinch(SceneObject parent, Frequently frequency) => null;
    public Libretto? GetStealMakeAllyChance(SceneObject parent, Frequently frequency) => null;
    public Libretto? GetCatcherThrowingPreventAllyPinch(SceneObject parent, Frequently frequency) => null;
    public Libretto? GetScore(SceneObject parent, bool isAlly, Frequently frequency) => null;
}
