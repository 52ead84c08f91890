using R3;

namespace Quorvin.Scene.CharacterSkillAcquisition;

/// First a lesson is chosen, then who takes it.
public sealed class SelectionStep : Component
{
    [Layout] readonly ScrollListPool skillList = null!, characterList = null!;
    [Layout] readonly Toggle filter = null!;
    [Layout] readonly Text skillTitle = null!, description = null!, endAt = null!;
    [Layout] readonly PriceHave price = null!;
    [Layout] readonly SceneObject noCandidateMessage = null!, unselectedMessage = null!, nobodyMessage = null!, lackMessage = null!;
    [Layout] readonly Button submit = null!;

    List<CandidateSkill> candidates = [], shown = [];
    CandidateSkill? selectedSkill;
    Character? selectedCharacter;

    public Action<CandidateSkill, Character>? OnSubmit { get; set; }

    protected override void OnCreated()
    {
        skillList.OnShow += ShowSkill;
        characterList.OnShow += ShowCharacters;
        Own(filter.Changes.Subscribe(_ => UpdateList()));
        submit.OnOneClick(() => OnSubmit?.Invoke(selectedSkill!, selectedCharacter!));
    }

    /// Begins anew. What can be learned at once comes first.
    public void SetCandidate()
    {
        candidates = [.. CandidateSkill.All().OrderByDescending(candidate => candidate.Targets.Count > 0 && Lesson.IsAffordable(candidate.Skill.id))];
        UpdateList();
    }

    void UpdateList()
    {
        shown = candidates.FindAll(candidate => !filter.IsOn || candidate.Targets.Count > 0);
        noCandidateMessage.Active = shown.Count == 0;
        Select(null);
        skillList.SetItemCount(shown.Count);
    }

    void ShowSkill(int index, SceneObject row)
    {
        var (item, candidate) = (row.Get<SkillTitleListItem>()!, shown[index]);
        item.SetSkill(candidate.Skill);
        item.SetSelected(candidate == selectedSkill);
        item.SetOnClick(() =>
        {
            if (candidate == selectedSkill) return;
            Select(candidate);
            skillList.Refresh(resetPosition: false);
        });
    }

    void Select(CandidateSkill? candidate)
    {
        selectedSkill = candidate;
        unselectedMessage.Active = candidate == null && shown.Count > 0;
        nobodyMessage.Active = candidate is { Targets.Count: 0 };
        lackMessage.Active = candidate is { Targets.Count: > 0 } && !Lesson.IsAffordable(candidate.Skill.id);
        (skillTitle.Value, description.Value) = (candidate?.Skill.TitleWithLevel ?? "", candidate?.Skill.description ?? "");
        endAt.Value = candidate?.EndTime is { } end ? end.ToString(Localize.I.Get("CharacterSkillAcquisitionSelectionLimitFormat")) : "";
        price.Set(candidate == null ? [] : Lesson.PricesOf(candidate.Skill.id));
        Choose(null);
        characterList.SetItemCount(((candidate?.Targets.Count ?? 0) + HorizontalList.Max - 1) / HorizontalList.Max);
    }

    void Choose(Character? character)
    {
        selectedCharacter = character;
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
        list.SetCharacter([.. selectedSkill!.Targets.Skip(index * HorizontalList.Max).Take(HorizontalList.Max)], selectedCharacter,
            Lesson.IsAffordable(selectedSkill.Skill.id));
    }
}
