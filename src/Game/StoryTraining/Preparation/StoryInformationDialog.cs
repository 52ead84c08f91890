/*
 * Lists skills with the girls who can learn them. Show takes over the girls and, if she can learn,
 * the visitor; Renew then builds itemDataList, and the scroll list fills its rows from it. Tapping
 * a face limits the list to one girl, and the tab adds skills from other stories; both run Renew
 * again. The button for prices changes only how rows look, so it refreshes them without a new
 * list.
 */
using Quorvin.Model.Master;
using Quorvin.Success;
using R3;
using Character = Quorvin.Model.Character;

namespace Quorvin.Dialog;

/// The skills that the girls of a line-up can learn in a training story, and their prices. Can also list those of other stories.
public sealed class StoryInformationDialog : DialogBase<StoryInformationDialog, StoryInformationDialog.Argument, Unit>
{
    /// <param name="Supporter">A visitor, who can learn a skill, too.</param>
    public sealed record Argument(int StoryId, List<Character> Girls, Supporter? Supporter);

    [Layout] readonly ScrollListPool scrollList = null!;
    [Layout] readonly SceneObject nothing = null!;
    [Layout] readonly Toggle allTab = null!, pickupTab = null!;     // this story only, or all stories
    [Layout] readonly Button closeButton = null!, changeButton = null!;
    [Layout] readonly LearnerFace[] faces = [];

    (SuccessPointExchange Exchange, List<Character> Learners)[] itemDataList = [];
    /// <summary>
    /// Has the same order as the faces, so a face's index is also the girl's. A visitor comes last.
    /// </summary>
    List<Character> characters = [];
    Character? chosen;      // limits the list to her skills
    /// <summary>
    /// Null unless the supporter can learn a skill. Renew uses it to ask for her skills by the
    /// visitor's rules.
    /// </summary>
    Character? visitor;
    int storyId;
    bool altViewMode;

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        changeButton.OnClick(() =>
        {
            altViewMode = !altViewMode;
            // The label names the view that the next click leads to, not the current one.
            changeButton.Object.InChildren<Text>()!.Value = Localize.I.Get(altViewMode ? "StoryTrainingShowLearners" : "StoryTrainingShowPrices");
            // The rows get the new mode through OnShow, and the player stays at the same position.
            scrollList.Refresh(resetPosition: false);
        });
        Own(pickupTab.Changes.Subscribe(_ => Renew()));
        foreach (var (i, face) in faces.Index())
            face.OnTapped += () =>
            {
                // A second tap on the same girl removes the limit. Faces beyond the end of the
                // list are hidden by Renew, so the index exists.
                chosen = chosen == characters[i] ? null : characters[i];
                Renew();
            };
        scrollList.OnShow += (index, row) =>
        {
            var item = row.Get<StorySkillListItem>()!;
            item.Init(itemDataList[index].Exchange, itemDataList[index].Learners, storyId);
            item.SetMode(altViewMode);
        };
    }

    public override void Show(Argument argument)
    {
        (storyId, chosen) = (argument.StoryId, null);
        visitor = argument.Supporter?.CanGetTrickSkill() == true ? argument.Supporter.supportCharacter : null;
        // Builds a new list for the visitor, so the caller's line-up isn't changed.
        characters = visitor == null ? argument.Girls : [.. argument.Girls, visitor];
        allTab.IsOn = true;
        DataHidingManager.CheckUpdateModel(Renew);
    }

    void Renew()
    {
        // The skill ids are collected once for each girl, because every row below looks them up.
        var learnable = characters.ConvertAll(girl =>
            (Girl: girl, Skills: girl.GetLearnableSkills(visitor: girl == visitor).Select(skill => skill.id).ToHashSet()));
        IEnumerable<SuccessPointExchange> rows = Master.SuccessPointExchange.GetByStoryId(storyId);
        // Each skill from elsewhere is added once, even if several girls can learn it.
        if (pickupTab.IsOn)
            rows = rows.Concat(learnable.SelectMany(girl => girl.Skills).Distinct().Select(TaughtElsewhere).OfType<SuccessPointExchange>());
        // This story's skills come first, then rarer ones, then recommended ones; higher ids
        // settle ties. Rows are dropped if nobody, or not the chosen girl, can learn the skill.
        itemDataList = [.. rows.OrderByDescending(row => row.storyId == storyId).ThenByDescending(row => row.SkillMaster?.rarity)
            .ThenByDescending(row => row.recommended).ThenByDescending(row => row.id)
            .Select(row => (Exchange: row, Learners: learnable.Where(girl => girl.Skills.Contains(row.skillId)).Select(girl => girl.Girl).ToList()))
            .Where(offer => chosen == null ? offer.Learners.Count > 0 : offer.Learners.Contains(chosen))];
        foreach (var (i, face) in faces.Index()) face.Show(characters.ElementAtOrDefault(i), chosen != null && characters.ElementAtOrDefault(i) == chosen);
        // Comes after itemDataList is replaced, because OnShow uses the row's index in that array.
        scrollList.SetItemCount(itemDataList.Length);
        nothing.Active = itemDataList.Length == 0;
    }

    // Null for skills that this story teaches, too.
    SuccessPointExchange? TaughtElsewhere(int skillId)
    {
        // If several other stories teach the skill, the first offer stands for all of them.
        var offers = Master.SuccessPointExchange.GetBySkillId(skillId);
        return offers.Any(row => row.storyId == storyId) ? null : offers.FirstOrDefault();
    }
}
