using R3;

namespace Quorvin.GUI;

/// Makes the button or tab beside it lead to a <see cref="Place"/>, if that is open.
public sealed class Door : Gate
{
    protected override void OnCreated()
    {
        base.OnCreated();
        if (Get<Toggle>() is { } tab) Own(tab.Changes.Where(chosen => chosen).Subscribe(_ => Go()));
        else Get<Button>().OnOneClick(() =>
        {
            if (Object.InParents<DialogBase>() is { } dialog) dialog.Leave(Go);
            else SceneManager.I.CurrentScene!.Leave(Go);
        });
    }

    void Go() => Places.FindOpen(Path.Place)?.Go(Path);
}
