/*
 * Describes the selected story and offers buttons for its bonuses, exchangeable items and
 * announcement. SetStory fills everything at once and stores the story, from which the button
 * handlers take the id when clicked. A locked story shows the reason in place of its summary.
 */
using Quorvin.Model.Master;

namespace Quorvin.Success;

/// The description of the selected story, with buttons for details.
public sealed class StoryInformation : Component
{
    [Layout] readonly PosterTitle titleImage = null!;
    [Layout] readonly Text summary = null!, lockText = null!;
    [Layout] readonly StoryCost cost = null!;
    [Layout] readonly Image clearRank = null!;
    [Layout] readonly SceneObject[] elementImages = [];
    [Layout] readonly SceneObject lockObject = null!, best = null!;
    [Layout] readonly Button bonusButton = null!, itemExchangeButton = null!, gimmickButton = null!, goButton = null!;
    [Layout] readonly EventItem eventItem = null!;

    UserSuccessStory story = new();

    protected override void OnCreated()
    {
        itemExchangeButton.OnOneClick(() => SuccessItemChangeListDialog.Open(story.storyId));
        bonusButton.OnOneClick(() => SuccessBonusListDialog.Open(new SuccessBonusListDialog.Argument(story.storyId)));
        gimmickButton.OnOneClick(() => SuccessManager.I.ShowAnnouncement(story.storyId));
    }

    public void SetStory(UserSuccessStory shown)
    {
        story = shown;
        (titleImage.Value, summary.Value) = (story.title, story.summary);
        best.Active = story.finishCount > 0;
        clearRank.Picture = RankPicture(story.bestPointGrade);
        // Each bit stands for the image with the same index; the shift is done before the "&". A
        // value of 5, binary 101, shows the images 0 and 2.
        foreach (var (i, image) in elementImages.Index()) image.Active = ((int)story.recommendElements & 1 << i) != 0;
        eventItem.SetStory(story);
        lockObject.Active = !story.unlocked;
        lockText.Value = story.WhyLocked;
        summary.Object.Active = story.unlocked;
        // This button and the next are hidden when their lists would be empty.
        itemExchangeButton.Object.Active = Player.SuccessPointExchangeItem.GetByStoryId(story.storyId).Count > 0;
        bonusButton.Object.Active = Master.SuccessBonus.GetBonusListByStoryId(story.storyId).Count > 0;
        cost.Set(story.requireAct);
        goButton.Interactable = story.Playable;
    }

    /// <summary>
    /// The grade's letter becomes a file name: "A+" leads to "ui/training/ranks/aplus". A kind is
    /// put directly in front of the letter.
    /// </summary>
    public static Picture? RankPicture(int grade, string kind = "") =>
        Picture.Find($"ui/training/ranks/{kind}{SuccessPointGrade.LetterOf(grade).Replace("+", "plus").ToLowerInvariant()}");
}
