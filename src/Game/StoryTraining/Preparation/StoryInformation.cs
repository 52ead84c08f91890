using Quorvin.Model.Master;

namespace Quorvin.Success;

/// What the chosen story is about, and what can be looked up about it.
public sealed class StoryInformation : Component
{
    [Layout] readonly Text description = null!, lockText = null!;
    [Layout] readonly StoryCost cost = null!;
    [Layout] readonly Image clearRank = null!;
    [Layout] readonly Image[] elementImages = [];
    [Layout] readonly SceneObject lockObject = null!, noRank = null!;
    [Layout] readonly Button infoButton = null!, bonusButton = null!, itemExchangeButton = null!, goButton = null!;
    [Layout] readonly EventItem eventItem = null!;

    UserSuccessStory? story;

    public event Action? OnNext;

    public SceneObject GoButton => goButton.Object;

    protected override void OnCreated()
    {
        infoButton.OnOneClick(() => Look(id => StoryInformationDialog.Open(new StoryInformationDialog.Argument(id))));
        itemExchangeButton.OnOneClick(() => Look(id => SuccessItemChangeListDialog.Open(id)));
        bonusButton.OnOneClick(() => Look(id => SuccessBonusListDialog.Open(new SuccessBonusListDialog.Argument(id))));
        goButton.OnOneClick(() => OnNext?.Invoke());
    }

    void Look(Action<int> open)
    {
        if (story != null) open(story.storyId);
    }

    public void SetStory(UserSuccessStory? shown)
    {
        if ((story = shown) == null) return;
        description.Value = story!.summary;
        (clearRank.Object.Active, noRank.Active) = (story.finishCount > 0, story.finishCount == 0);
        if (story.finishCount > 0) clearRank.Picture = RankPicture(story.bestPointGrade);
        foreach (var (i, image) in elementImages.Index()) image.Object.Active = ((int)story.recommendElements & 1 << i) != 0;
        eventItem.SetStory(story);
        lockObject.Active = !story.unlocked;
        lockText.Value = story.WhyLocked;
        itemExchangeButton.Object.Active = Player.SuccessPointExchangeItem.GetByStoryId(story.storyId).Count > 0;
        bonusButton.Object.Active = Master.SuccessBonus.GetBonusListByStoryId(story.storyId).Count > 0;
        cost.Set(story.requireAct);
        goButton.Interactable = story.Playable;
    }

    public static Picture? RankPicture(int grade, string kind = "") =>
        Picture.Find($"ui/training/ranks/{kind}{SuccessPointGrade.LetterOf(grade).Replace("+", "plus").ToLowerInvariant()}");
}
