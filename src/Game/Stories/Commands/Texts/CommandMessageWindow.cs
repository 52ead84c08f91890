namespace Quorvin.Dirarorev;

/// The window for the dialog, with the speaker's name and, if she is not on stage, her face.
public sealed class CommandMessageWindow : DramaCommand
{
    protected override void Register()
    {
        // Doesn't lock, so that the new name and the new text appear in the same frame.
        Add("messageWindow", arguments =>
        {
            if (GetMessageWindow() is not { } window) return;
            string speaker = TextFormater.FormatText(arguments.Path("speaker"));
            window.SetFaceImage(arguments.Int("thumbnailId"), arguments.Path("faceId", "01"));
            window.SetWindowImage(arguments.Int("windowId"));
            window.SetSpeakerText(speaker);
            Manager.CurrentSpeaker = speaker;
        });
        // Doesn't lock either, so that the text disappears in the same frame.
        Add("messageWindowOff", _ =>
        {
            if (CommonDef.FindObject(CommonDef.MessageWindowAsset) is not { } window) return;
            window.Active = false;
            Manager.CurrentSpeaker = "";
        });
    }

    static MessageWindow? GetMessageWindow()
    {
        var window = CommonDef.FindByRoot(CommonDef.MessageWindowAsset);
        if (window == null)
        {
            if (ResourceManager.I.LoadObject<SceneObject>(CommonDef.MessageWindowPath) is not { } template
                || CommonDef.FindObject(CommonDef.MessageWindowBase) is not { } home)
            {
                CoreDebug.LogError("prefab file not found. [CommandMessageWindow]");
                return null;
            }
            window = template.Copy(home, CommonDef.MessageWindowAsset);
            window.SiblingIndex = 0;        // behind the texts
        }
        window.Active = true;
        if (window.Get<MessageWindow>() is { } found) return found;
        CoreDebug.LogError("MessageWindow not found. [CommandMessageWindow]");
        return null;
    }
}
