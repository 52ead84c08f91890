/*
 * Lets the player spread the points of one skill kind over the places, and returns the chosen
 * skills. The items hold the working state, a category and its points each, and the remaining
 * points are computed from their sum. Load wires the callbacks of the items, Show fills the places
 * from SkillPointSharing, and later changes end in UpdateDistribute, which redraws the items and
 * decides whether submit is open.
 */
using Quorvin.Model.Master;
using R3;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// Distributes the points from supporters over the skills. The distribution is filled in
/// automatically, so one press is enough. It is saved only when the player confirms.
public sealed class TrustSkillDistributeDialog : DialogBase<TrustSkillDistributeDialog, TrustSkillDistributeDialog.Argument, DistributeInformation>
{
    /// <param name="TotalPoint">The available points. After removing a supporter, more may be in use.</param>
    public sealed record Argument(PlayerCharacterProfile PlayerCharacterProfile, SkillNodeType SkillNodeType, int TotalPoint);

    [Layout] readonly List<TrustSkillDistributeItem> distributeItems = [];
    [Layout] readonly TrustSpeaker speaker = null!;
    [Layout] readonly Marks pointMarks = null!;
    [Layout] readonly Text titleText = null!, remainSkillPoint = null!;
    [Layout] readonly SceneObject overDistributeWarningText = null!;
    [Layout] readonly Button submitButton = null!, skillResetButton = null!, closeButton = null!;

    Argument argument = null!;

    /// <summary>
    /// Negative when more points are placed than there are: with a total of 5 and places of 4 and 3
    /// it is -2. UpdateDistribute then warns and closes submit.
    /// </summary>
    int RemainPoint => argument.TotalPoint - distributeItems.Sum(item => item.SkillPoint);
    /// <summary>
    /// OfType drops the places whose DistributedSkill is null, so the list can be shorter than the
    /// number of places.
    /// </summary>
    List<TrustNodeSkill> SkillsInSelecting => [.. distributeItems.Select(item => item.DistributedSkill).OfType<TrustNodeSkill>()];

    public override void Load()
    {
        foreach (var item in distributeItems)
        {
            item.OnSelect = () => Select(item);
            item.OnDistribute = UpdateDistribute;
            item.OnMaximize = () =>
            {
                // Adds what is left to what the place has, up to the highest level. With 3 points
                // here, 4 left and a maximum of 5, it becomes min(5, 3 + 4) = 5.
                item.Attach(item.SkillCategoryId, Math.Min(item.MaximumPoint, item.SkillPoint + RemainPoint));
                UpdateDistribute();
            };
        }
        submitButton.OnOneClick(() => Close(new(SkillsInSelecting, FindNewSkill())));
        skillResetButton.OnOneClick(Reset);
        closeButton.OnOneClick(OnBackEvent);
    }

    /// <summary>
    /// Two nulls mean cancelled. That differs from an empty list, which is what submitting after a
    /// reset gives.
    /// </summary>
    protected override void OnBackEvent() => Close(new(null, null));

    public override void Show(Argument argument)
    {
        this.argument = argument;
        titleText.Value = argument.SkillNodeType.ToSkillCategoryLocalize();
        var profile = argument.PlayerCharacterProfile;
        speaker.Show(profile.characterProfileId, AudioManager.PracticeVoice);
        pointMarks.Count = argument.TotalPoint;
        // The last argument is the points not yet used. It is negative when a removed supporter
        // leaves more in use than there are, such as 3 - 5 = -2.
        var skills = SkillPointSharing.Share(profile.characterProfileId, argument.SkillNodeType, profile.GetTrustNodeSkills(argument.SkillNodeType),
            argument.TotalPoint - profile.GetUsedSkillPoint(argument.SkillNodeType));
        foreach (var (i, item) in distributeItems.Index())
        {
            // Places beyond the slot count are hidden, but they must be emptied too, because
            // RemainPoint and SkillsInSelecting also go over hidden items.
            item.Object.Active = i < argument.SkillNodeType.ToSkillSlot();
            // Another girl, or another kind of skills, may have left values in a place that is unused now.
            if (item.Object.Active && i < skills.Count) item.Attach(skills[i]);
            else item.SetEmpty();
        }
        UpdateDistribute();
    }

    void Reset()
    {
        distributeItems.ForEach(item => item.SetEmpty());
        UpdateDistribute();
    }

    void UpdateDistribute()
    {
        int remaining = RemainPoint;
        // One value of remaining serves the whole loop, since Refresh changes no points.
        foreach (var item in distributeItems) item.Refresh(remaining > 0 && item.SkillPoint < item.MaximumPoint, item.SkillPoint > 0);
        pointMarks.Value = remaining;
        remainSkillPoint.Value = Localize.I.Format(remaining > 0 ? "TrustSkillDistributorRemainFormat" : "TrustSkillDistributorRemainFormatRed", remaining);
        overDistributeWarningText.Active = remaining < 0;
        // Having too many points is tested first, so that reason wins over an unchanged choice.
        submitButton.OpenUnless(remaining < 0 ? "TrustSkillTooMany" : IsModified() ? null : "NothingChangedYet");
        skillResetButton.OpenUnless(SkillsInSelecting.Count > 0 ? null : "NothingChosenYet");
    }

    /// <summary>
    /// Compares ids as sets, so moving the same skills to other places is no change.
    /// </summary>
    bool IsModified() => !argument.PlayerCharacterProfile.GetTrustNodeSkills(argument.SkillNodeType).Select(skill => skill.id).ToHashSet()
        .SetEquals(SkillsInSelecting.Select(skill => skill.id));

    /// <summary>
    /// The first chosen skill whose category the profile does not have yet for this kind, or null
    /// when it has them all.
    /// </summary>
    TrustNodeSkill? FindNewSkill() =>
        SkillsInSelecting.Find(skill => !argument.PlayerCharacterProfile.GetAllSkillCategories(argument.SkillNodeType)
            .Any(category => category.id == skill.trustNodeSkillCategoryId));

    /// <summary>
    /// PointsFor is passed as a function because the limit depends on the category tried in the
    /// other dialog. With 10 points, 4 in this place, 3 in the place that already holds that
    /// category and 2 elsewhere, it gives 10 - 2 = 8.
    /// </summary>
    void Select(TrustSkillDistributeItem item) => TrustSkillSelectDialog.OpenAsObservable(
        new(argument.PlayerCharacterProfile.characterProfileId, argument.SkillNodeType, SkillsInSelecting, ladder => PointsFor(item, ladder)))
        .Where(skill => skill != null).Subscribe(skill =>
        {
            // Empties a place that already holds this category, so that the skill moves here and
            // its points are not counted twice.
            foreach (var other in distributeItems.Where(other => other.SkillCategoryId == skill!.trustNodeSkillCategoryId)) other.SetEmpty();
            item.Attach(skill!);
            UpdateDistribute();
        });

    /// A skill can use the points of the previous one in this place, and its own from another place.
    int PointsFor(TrustSkillDistributeItem item, int ladder) =>
        argument.TotalPoint - distributeItems.Where(other => other != item && other.SkillCategoryId != ladder).Sum(other => other.SkillPoint);
}
