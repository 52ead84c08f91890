/*
 * Lets the player choose between general lines and card lines, and shows the chosen list in place
 * of the two buttons. Open switches to a list and the back key returns through Init. The changing
 * flag is set from the start of a switch until its callback runs, and blocks both ways meanwhile.
 */
using Quorvin.Characters;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A girl's voice lines, general ones and those of her cards.
public sealed class PortalVoiceView : PortalViewBase
{
    [Layout] readonly Button characterVoiceButton = null!, sceneVoiceButton = null!;
    [Layout] readonly SceneObject buttonRoot = null!;
    [Layout] readonly PortalCharacterVoiceView characterVoiceView = null!;
    [Layout] readonly PortalSceneVoiceView sceneVoiceView = null!;
    [Layout] readonly List<Portrait> portraits = [];

    int characterProfileId;
    bool changing;
    PortalVoiceList? open;

    /// An open list closes first.
    public override bool EnableSceneBackKeyDelegate => changing || open != null;

    protected override void OnCreated()
    {
        characterVoiceButton.OnOneClick(() => Open(characterVoiceView, "CharacterPortalCharacterVoiceViewTitle"));
        sceneVoiceButton.OnOneClick(() => Open(sceneVoiceView, "CharacterPortalSceneVoiceViewTitle"));
    }

    public override void Show(int profileId)
    {
        characterProfileId = profileId;
        portraits.ForEach(portrait => portrait.Person = PersonIds.Of(profileId));
        Init();
    }

    /// <summary>
    /// Restores the two buttons. It serves both as the start state for Show and as the callback of
    /// a closing list, so it must also clear changing.
    /// </summary>
    void Init()
    {
        CommonHeader.SetTitle("CharacterPortalVoiceViewTitle");
        (open, changing) = (null, false);
        buttonRoot.Active = true;
        characterVoiceView.Object.Active = sceneVoiceView.Object.Active = false;
    }

    void Open(PortalVoiceList list, string title)
    {
        if (changing) return;
        changing = true;
        Close(() =>
        {
            (open, changing) = (list, false);
            buttonRoot.Active = false;
            list.Object.Active = true;
            list.Show(characterProfileId);
            CommonHeader.SetTitle(title);
        });
    }

    public override void SceneBackKeyDelegate()
    {
        // The back key comes here during a switch too, and is then ignored. Past this check a list
        // is open, so open isn't null.
        if (changing) return;
        changing = true;
        open!.Close(Init);
    }
}
