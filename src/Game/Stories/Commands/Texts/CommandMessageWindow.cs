namespace Quorvin.Dirarorev;

/// The window in which the talk stands, with the name and, for those who are not on stage, the face of the speaker.
public sealed class CommandMessageWindow : DramaCommand
{
    protected override void Register()
    {
        // Not locking: the new name and the new text come in the same frame.
        Add("messageWindow", arguments =>
        {
            if (GetMessageWindow() is not { } window) return;
            string speaker = TextFormater.FormatText(arguments.Path("speaker"));
            window.SetFaceImage(arguments.Int("thumbnailId"), arguments.Path("faceId", "01"));
            window.SetWindowImage(arguments.Int("windowId"));
            window.SetSpeakerText(speaker);
            Manager.CurrentSpeaker = speaker;
        });
        // Nor is this: the words go in the same frame.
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
