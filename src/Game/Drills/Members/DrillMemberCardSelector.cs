/*
 * Offers the waiting cards four to a row and passes the clicked one to the callback given to Show.
 * Show collects and sorts the candidates into offered; SetList narrows them to shown through the
 * filter, and runs again when the filter reports a change. The rows are drawn from shown, so it
 * has to be assigned before the item count is set.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.Drill;

/// Chooses which of a girl's cards is to practice. Answers with null when the player goes back.
public sealed class DrillMemberCardSelector : DrillPanel<ICharacter?>
{
    [Layout] readonly DrillMemberCardFilter filter = null!;
    [Layout] readonly ScrollListPool listPool = null!;
    [Layout] readonly SceneObject originalSkill = null!, emptyNotice = null!;
    [Layout] readonly SkillTitle originalSkillTitle = null!;
    [Layout] readonly Button closeButton = null!;

    List<Model.Character> offered = [], shown = [];

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Back);
        filter.OnSelectChange += SetList;
        listPool.OnShow += (row, place) => place.ShowRow<DrillMemberCardItem, Model.Character>(row, shown, (item, character) =>
        {
            item.SetCharacter(character);
            item.OnSelect = Close;
        });
    }

    public override void Back() => Close(null);

    /// <param name="targetProfileId">The girl whose cards are offered; otherwise all girls who aren't excluded.</param>
    public void Show(List<int> exclusionProfileIds, bool isConstancy, int? targetProfileId, Action<ICharacter?> then)
    {
        Open(then);
        // With a target girl the exclusions are ignored. Cards whose girl has no master data come
        // last among equal rarities, since null sorts lowest.
        offered =
        [
            .. Player.Drill.WaitingCharacters(isConstancy)
                .Where(character => targetProfileId is { } girl
                    ? character.CharacterProfileId == girl
                    : !exclusionProfileIds.Contains(character.CharacterProfileId))
                .OrderByDescending(character => character.BaseRarity).ThenByDescending(character => character.Rarity)
                .ThenByDescending(character => character.ProfileMaster?.priority),
        ];
        // Without a running field view or such an effect the skill stays null, and ResetFilter
        // then hides its toggle.
        var taught = Screen.FieldView.Drill?.DrillEffects.FirstOrDefault(effect => effect.Type == DrillEffectType.OriginalSkill);
        var skill = taught == null ? null : Manager.Master.Skill.Get(taught.value1);
        originalSkillTitle.SetSkill(skill);
        filter.ResetFilter(skill);
        // Called directly so that the list is built even if the reset changed no toggle.
        SetList();
    }

    void SetList()
    {
        shown = filter.FilteredCharacters(offered);
        (originalSkill.Active, emptyNotice.Active) = (filter.IsOriginalSkillFiltered, shown.Count == 0);
        // Counts rows, not cards: 9 cards give (9 + 3) / 4 = 3 rows.
        listPool.SetItemCount(shown.RowCount());
    }
}
