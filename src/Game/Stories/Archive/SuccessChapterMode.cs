/*
 * Requests the trainings on each Show, then fills the pages from Player.StoryListSuccess, or shows
 * a message if there are none.
 */
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Scene;

/// The story trainings in which the player has seen any scene.
public sealed class SuccessChapterMode : Component
{
    [Layout] readonly BookPages pages = null!;
    [Layout] readonly SceneObject emptyMessage = null!;

    public Action<Chapter>? OnClickItem { get; set; }

    public void Show()
    {
        // Stays hidden during the request, so that an unfinished load doesn't look like an empty
        // list.
        emptyMessage.Active = false;
        NetworkManager.I.Connect(new(new ChaptersTask())
        {
            CheckAssetUpdate = true,
            OnSuccess = () =>
            {
                // The screen may be gone when the answer arrives.
                if (this.Alive()) UpdateList(Player.StoryListSuccess.Chapters);
            },
        });
    }

    void UpdateList(List<Chapter> chapters)
    {
        emptyMessage.Active = chapters.Count == 0;
        pages.Show(chapters.Count, (index, item) => item.Get<SuccessChapterListItem>()!.Set(chapters[index], OnClickItem));
    }
}
