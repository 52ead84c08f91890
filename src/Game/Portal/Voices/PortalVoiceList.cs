/*
 * Base of the voice lists: it keeps the lines, shows them in pooled rows and plays the closing
 * animation. Subclasses gather lines in Show and pass them to SetVoices, which sets the row count;
 * the pool then asks OnShow to fill each row.
 */
using System.Collections;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A list of lines that opens from the voice view, and closes back to it.
public abstract class PortalVoiceList : Component
{
    [Layout] readonly Animator uiAnimator = null!;
    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly Text voiceCountText = null!;
    [Layout] readonly SceneObject heading = null!;
    [Layout] protected readonly SceneObject missingVoiceObject = null!;

    List<VoiceItem.Argument> voices = [];

    protected override void OnCreated() => scrollListPool.OnShow += OnShow;

    public abstract void Show(int profileId);

    protected void SetVoices(IEnumerable<VoiceItem.Argument> voices)
    {
        // Copied before the pool gets its count, because OnShow reads this list by index.
        this.voices = [.. voices];
        scrollListPool.SetItemCount(this.voices.Count);
        voiceCountText.Value = $"{this.voices.Count}";
        (heading.Active, missingVoiceObject.Active) = (this.voices.Count > 0, this.voices.Count == 0);
    }

    void OnShow(int index, SceneObject row)
    {
        var item = row.Get<VoiceItem>()!;
        // In any other scene the balloon is null, and the row plays sound without text.
        item.Balloon = (SceneManager.I.CurrentScene as CharacterPortalDetailScene)?.VoiceText;
        item.Set(voices[index]);
        row.Active = true;
    }

    public void Close(Action callback) => Run(Leave(callback));

    IEnumerator Leave(Action callback)
    {
        uiAnimator.SetTrigger("Out");
        yield return uiAnimator.WaitFor("Out", 0.9f);
        callback();
    }
}
