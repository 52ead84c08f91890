namespace Quorvin.Scene.Drill;

/// The equipment of a field: one piece for each level after the first.
public sealed class DrillEquipmentVisibleController : Component
{
    const string SpawnState = "Spawn", StillState = "Still";

    [Layout] readonly List<Animator> equipmentAnimators = [];

    /// Shows all equipment without an animation.
    public void ShowEquipments(int fieldLevel) => Show(fieldLevel, _ => StillState);

    /// Lets the new equipment appear.
    public void SpawnEquipments(int fieldLevel) => Show(fieldLevel, piece => piece.Object.Active ? StillState : SpawnState);

    void Show(int fieldLevel, Func<Animator, string> stateOf)
    {
        foreach (var (i, piece) in equipmentAnimators.Index())
        {
            string state = stateOf(piece);
            piece.Object.Active = i < fieldLevel - 1;
            if (piece.Object.Active) piece.Play(state);
        }
    }
}
