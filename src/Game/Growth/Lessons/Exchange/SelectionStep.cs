/*
 * Holds the choice of one lesson and one girl for it. SetCandidate loads the lessons and selects
 * the first; Select updates what depends on the lesson and calls Choose, which updates the preview
 * and the submit button for the girl. The two pooled lists draw their rows through ShowSkill and
 * ShowCharacters, which read the same fields, so the fields have to be set before a list is
 * counted or refreshed. Submitting hands both to OnSubmit.
 */
using Quorvin.Scene.Order;

namespace Quorvin.Scene.CharacterSkillAcquisition;

/// Chooses a lesson and a member. The one whom it would help most is preselected.
public sealed class SelectionStep : Component
{
    [Layout] readonly ScrollListPool skillList = null!, characterList = null!;
    [Layout] readonly Text skillTitle = null!, description = null!, endAt = null!;
    [Layout] readonly PriceHave price = null!;
    [Layout] readonly SceneObject noCandidateMessage = null!, nobodyMessage = null!, lackMessage = null!;
    [Layout] readonly EvaluationField evaluation = null!;
    [Layout] readonly Button submit = null!;

    List<CandidateSkill> candidates = [];
    CandidateSkill? selectedSkill;
    Character? selectedCharacter;

    public Action<CandidateSkill, Character>? OnSubmit { get; set; }

    protected override void OnCreated()
    {
        skillList.OnShow += ShowSkill;
        characterList.OnShow += ShowCharacters;
        submit.OnOneClick(() => OnSubmit?.Invoke(selectedSkill!, selectedCharacter!));
    }

    /// Resets the choice.
    public void SetCandidate()
    {
        candidates = CandidateSkill.All();
        noCandidateMessage.Active = candidates.Count == 0;
        Select(candidates.FirstOrDefault());
        skillList.SetItemCount(candidates.Count);
    }

    void ShowSkill(int index, SceneObject row)
    {
        var (item, candidate) = (row.Get<SkillTitleListItem>()!, candidates[index]);
        item.SetSkill(candidate.Skill);
        item.SetSelected(candidate == selectedSkill);
        item.SetOnClick(() =>
        {
            if (candidate == selectedSkill) return;
            Select(candidate);
            skillList.Refresh(resetPosition: false);
        });
        // CandidateSkill.All puts possible lessons first, so if the first row isn't possible, no
        // row is.
        row.Find("suggested")!.Active = index == 0 && candidate.IsPossible;
        var best = row.Find<CharacterThumbnailBasis>("best");
        best.Object.Active = candidate.Targets.Count > 0;
        best.SetCharacter(candidate.Targets.FirstOrDefault(), skinOn: true);
    }

    void Select(CandidateSkill? candidate)
    {
        // Has to precede Choose, which reads the lesson from this field.
        selectedSkill = candidate;
        nobodyMessage.Active = candidate is { Targets.Count: 0 };
        lackMessage.Active = candidate is { Targets.Count: > 0, IsPossible: false };
        (skillTitle.Value, description.Value) = (candidate?.Skill.TitleWithLevel ?? "", candidate?.Skill.description ?? "");
        endAt.Value = candidate?.EndTime is { } end ? end.ToString(Localize.I.Get("CharacterSkillAcquisitionSelectionLimitFormat")) : "";
        price.Set(candidate == null ? [] : Lesson.PricesOf(candidate.Skill.id));
        // IsPossible implies at least one target, so Targets[0] exists; otherwise nobody is
        // chosen.
        Choose(candidate is { IsPossible: true } ? candidate.Targets[0] : null);
        // Rounds up to full rows of 6: 7 girls give (7 + 5) / 6 = 2 rows, and no girls give 5 / 6
        // = 0.
        characterList.SetItemCount(((candidate?.Targets.Count ?? 0) + HorizontalList.Max - 1) / HorizontalList.Max);
    }

    void Choose(Character? character)
    {
        selectedCharacter = character;
        evaluation.Object.Active = character != null;
        if (character != null)
        {
            var lesson = new Lesson(character, selectedSkill!.Skill);
            // A skill that would stay inactive gets no comparison, so null is passed.
            evaluation.SetParameter(character, lesson.Learned.active
                ? EvaluationRankCalculator.CreateCharacterForSimulation(character, lesson.Lower, lesson.Learned) : null);
        }
        // A missing price is the reason named first; without a lesson or without targets, the
        // reason is that nobody is chosen.
        if (selectedSkill is { Targets.Count: > 0 } && Lesson.MissingOf(selectedSkill.Skill.id) is { } price)
            submit.OpenUnless("LessonShort", GiftableTypeHelper.GetTitleOfMaster(price.consumableType, price.consumableId),
                GiftableTypeHelper.GetAmount(price.consumableType, price.consumableId), price.consumableAmount);
        else submit.OpenUnless(character != null ? null : "NobodyChosenYet");
    }

    void ShowCharacters(int index, SceneObject row)
    {
        var list = row.Get<HorizontalList>()!;
        list.OnChosen = character =>
        {
            Choose(character);
            characterList.Refresh(resetPosition: false);
        };
        // Row 1 skips 6 girls and shows the seventh to the twelfth; the last row may hold fewer.
        list.SetCharacter([.. selectedSkill!.Targets.Skip(index * HorizontalList.Max).Take(HorizontalList.Max)], selectedCharacter, selectedSkill.IsPossible);
    }
}
