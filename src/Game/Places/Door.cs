using R3;

namespace Quorvin.GUI;

/// Makes the button or tab beside it lead to a <see cref="Place"/>. As long as that isn't open, it looks closed and says so.
public sealed class Door : Component
{
    [Layout] readonly SceneObject? soon;
    ClosedDoor? closed;

    /// A path as in links.
    [Layout] public string Place { get; set; } = "";

    ViewPath Path => new(Place, false);

    protected override void OnCreated()
    {
        if (Get<Toggle>() is { } tab) Own(tab.Changes.Where(chosen => chosen).Subscribe(_ => Go()));
        else Get<Button>().OnOneClick(() =>
        {
            if (Object.InParents<DialogBase>() is { } dialog) dialog.Leave(Go);
            else SceneManager.I.CurrentScene!.Leave(Go);
        });
    }

    protected override void OnEnabled()
    {
        if (Place == "") return;
        if (Places.FindOpen(Path.Place) == null) closed ??= Object.Add<ClosedDoor>();
        else
        {
            closed?.Open();
            closed = null;
        }
        soon?.Active = closed != null;
    }

    void Go() => Places.FindOpen(Path.Place)?.Go(Path);
}
