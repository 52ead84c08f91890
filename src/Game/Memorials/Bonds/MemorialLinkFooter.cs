namespace Quorvin.Scene;

/// The icons of a card's links, which open the links.
public sealed class MemorialLinkFooter : MemorialLinkIconList
{
    [Layout] readonly Button memorialLinkButton = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        memorialLinkButton.OnOneClick(() => SceneManager.I.CurrentScene!.Leave(() => MemorialLinkScene.ChangeScene(Model as Character)));
    }
}
