/*
 * Offers the texts handed to SelectItemProcess, which builds a button for each, opens the panel
 * and returns at once. The answer comes later through onSelected, as an index into those texts;
 * Cancel closes the panel without calling it.
 */
namespace Quorvin.Dialog.CharacterSort;

/// A panel above a dialog that offers one of many texts.
public sealed class ItemSelectField : Component
{
    const float Frame = 82;     // above and below the choices

    Component? opener;
    float highest;

    [Layout] readonly Rect panel = null!;
    [Layout] readonly Button cancelButton = null!;
    [Layout] readonly Text titleText = null!;
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly SceneObject contentRoot = null!, itemOrigin = null!;

    public bool IsOpen => Object.Active;

    protected override void OnCreated()
    {
        // Read before the first resize, as the limit for later lists.
        highest = panel.Height;
        cancelButton.OnOneClick(Cancel);
    }

    /// <param name="currentIndex">-1 when none of them is the current one.</param>
    public void SelectItemProcess(string title, IEnumerable<string> labels, int currentIndex, Action<int> onSelected)
    {
        opener = World.Focus.Current;
        titleText.Value = title;
        Object.Active = true;
        contentRoot.DestroyChildren();
        foreach (var (index, label) in labels.Index())
        {
            var item = itemOrigin.Copy<ItemForSelect>(contentRoot);
            item.Set(label, index == currentIndex, () =>
            {
                // Closes first, so that onSelected may open the panel again or move the focus.
                Cancel();
                onSelected(index);
            });
            // With no current choice (-1), the first item gets the focus.
            if (index == Math.Max(0, currentIndex)) World.Focus.Set(item.Button, World.Focus.ByKeyboard);
        }
        // The new items have to be arranged before the content's height is read. Choices 300 high
        // make a panel of 382, unless highest is less.
        World.Arranger.Rebuild(scrollRect.Object);
        panel.Height = Math.Min(highest, scrollRect.Content!.Height + Frame);
        scrollRect.NormalizedPosition = new(0, 1);
    }

    /// Closes the panel without a choice.
    public void Cancel()
    {
        Object.Active = false;
        World.Focus.Set(opener, World.Focus.ByKeyboard);
    }
}
