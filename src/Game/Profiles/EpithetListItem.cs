/*
 * Makes a button of an EpithetDisplay, with a label for the title worn when Init ran and a cursor
 * for the one picked now. A click sets its own cursor; clearing the others is up to the receiver
 * of OnSelection.
 */
using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// A title to choose, with a mark on the current one.
public sealed class EpithetListItem : Component
{
    [Layout] readonly EpithetDisplay display = null!;
    [Layout] readonly SceneObject cursor = null!, selectedLabel = null!;

    public Epithet? Model => display.Model;

    public Action<Epithet>? OnSelection { get; set; }

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() =>
    {
        SetSelectCursor(true);
        // Model is null until Init has run.
        OnSelection?.Invoke(Model!);
    });

    public void Init(Epithet epithet)
    {
        display.SetEpithet(epithet);
        selectedLabel.Active = Player.User.User?.epithetId == epithet.id;
    }

    public void SetSelectCursor(bool on) => cursor.Active = on;
}
