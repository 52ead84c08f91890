/*
 * Lets the player page through the skits of an errand. Both ShowCurrent methods activate the
 * object and pass the logs to Set, which reverses them and opens page 0. SetLog then rebuilds the
 * lines of one page into showScripts, from which the list fills its rows through OnShow. Hide
 * starts the closing animation, and only at its end is the object deactivated and Closed invoked.
 */
using System.Collections;
using Quorvin.TownMap;

namespace Quorvin.Skit;

/// The skits of the current errand to read again, one per page, the newest first.
public sealed class SkitLogView : Component
{
    [Layout] readonly ScrollListPool scrollList = null!;
    [Layout] readonly Button leftButton = null!, rightButton = null!, closeButton = null!, backgroundButton = null!;
    [Layout] readonly SimplePaginator paginator = null!;
    [Layout] readonly SceneObject emptyMessage = null!, place = null!;
    [Layout] readonly Image timeDisplayIcon = null!;
    [Layout] readonly Text timeDisplayText = null!, spotNameText = null!;
    [Layout] readonly Animator animator = null!;

    IReadOnlyList<SkitScript> showScripts = [], heard = [];
    List<SkitLogStore.SkitLog> logs = [];
    SkitLogStore.SkitLog? playing;

    public Action? Closed { get; set; }

    protected override void OnCreated()
    {
        // The handler reads the field at each call, so showScripts must be set before the item
        // count changes.
        scrollList.OnShow += (index, row) => row.Get<SkitLogTalkItem>()!.Set(showScripts[index]);
        leftButton.OnOneClick(() => { if (paginator.DoPrevious()) SetLog(paginator.PageIndex); });
        rightButton.OnOneClick(() => { if (paginator.DoNext()) SetLog(paginator.PageIndex); });
        closeButton.OnOneClick(Hide);
        backgroundButton.OnOneClick(Hide);
    }

    /// Shows the skits of the player's current errand.
    public void ShowCurrent()
    {
        Object.Active = true;
        Set(Current);
    }

    /// Also shows the skit that is still playing, up to the current line.
    public void ShowCurrent(SkitLogStore.SkitLog playing, IReadOnlyList<SkitScript> heard)
    {
        (this.playing, this.heard) = (playing, heard);
        Object.Active = true;
        // With no line heard yet, the running skit gets no page.
        Set(heard.Count > 0 ? [.. Current, playing] : Current);
    }

    static List<SkitLogStore.SkitLog> Current =>
        Player.Quest.InProgressQuest is { } quest ? SkitLogStore.GetAllLogByQuestTitle(quest.Title) : [];

    void Set(List<SkitLogStore.SkitLog> logs)
    {
        // Called as a static method because the list's own Reverse works in place and returns
        // nothing. The running skit was appended last, so it lands on page 0.
        this.logs = [.. Enumerable.Reverse(logs)];
        bool any = logs.Count > 0;
        (emptyMessage.Active, place.Active, paginator.Object.Active) = (!any, any, any);
        (scrollList.Object.Active, leftButton.Object.Active, rightButton.Object.Active) = (any, false, false);
        if (!any) return;
        paginator.Init(logs.Count);
        SetLog(0);
    }

    void SetLog(int index)
    {
        var log = logs[index];
        (leftButton.Object.Active, rightButton.Object.Active) = (!paginator.IsFirst(), !paginator.IsEnd());
        if (SkitController.LoadScriptTable(log.id) is not { } table)
        {
            Log.Error("The log shows a skit without a script");
            return;
        }
        (timeDisplayIcon.Picture, timeDisplayText.Value, spotNameText.Value) = (log.timePeriod.Icon, log.timePeriod.Title, log.spotName);
        // The running skit shows just the lines heard so far; a finished one is rebuilt from its
        // script and the chosen answers.
        showScripts = log == playing ? heard : table.Scripts.GetLoggableScripts(log.selectedOptions);
        scrollList.SetItemCount(showScripts.Count);
    }

    public void Hide()
    {
        // Outside the Open state this does nothing.
        if (animator.Is("Open")) Run(Leave());
    }

    IEnumerator Leave()
    {
        animator.SetTrigger("Close");
        yield return animator.WaitFor("Closed");
        Object.Active = false;
        Closed?.Invoke();
    }
}
