/*
 * Fills the skill page and divides its height among learned skills, talents, pitches and buttons.
 * Set fills the parts and decides which are visible, and ArrangeTalents then measures what room is
 * left. That order matters, because the layout reads the visibility and heights set before it. The
 * button handlers are wired once in OnCreated and use the card stored by the latest Set.
 */
namespace Quorvin.Scene;

/// A member's learned skills, her talents, and her pitches.
public sealed class CharacterDetailSkill : Component, ICharacterDetailComponent
{
    [Layout] readonly RankMark skillGrade = null!;
    [Layout] readonly SkillsDetail acquiredSkills = null!;
    [Layout] readonly Grid inbornSkills = null!, learnedSkills = null!;
    [Layout] readonly SceneObject talents = null!, inbornSkill = null!, noInbornSkills = null!;
    [Layout] readonly Button inbornButton = null!;
    [Layout] readonly BreakingBallDetail breakingBalls = null!;
    [Layout] readonly PitchField pitchField = null!;
    [Layout] readonly Button harmonyButton = null!, masteryButton = null!;
    [Layout] readonly Text harmonyTitle = null!, masteryTitle = null!;

    /// Shown instead of the pitches for players who don't pitch.
    [Layout] readonly Text aboutText = null!;
    [Layout] readonly SceneObject about = null!;

    /// Up to this many talents, there is room for the pitches beside them.
    const int FewTalents = 2;

    const float Gap = 4, TalentsHeight = 132, RoomOfButtons = 36, RoomOfLine = 40, TalentsTitle = 28, NarrowTalent = 208, WideTalent = 316;

    /// <summary>
    /// Kept for the button handlers, which run long after Set.
    /// </summary>
    ICharacter character = null!;

    /// <summary>
    /// A card without a mastery looks up id 0. When no skill is found, Set hides the button and
    /// leaves its title empty.
    /// </summary>
    Model.Master.Skill? Mastery => Master.Skill.Get(character.CharacterPitcherMastery?.skillId ?? 0);

    protected override void OnCreated()
    {
        acquiredSkills.OnClickDescription = () =>
        {
            // A card that isn't the player's own is opened as a sample at its strongest.
            bool own = character is { Id: not 0, NotOwnCharacter: false };
            LearnableSkillsDialog.Open(new(character, IsOwnCharacter: own, IsSampleAtStrongest: !own));
        };
        inbornButton.OnOneClick(() => SkillListDialog.Open(new(character.InbornSkills.WorriesLast())));
        harmonyButton.OnOneClick(() => OrivelleHarmonyDetailDialog.Open(character));
        masteryButton.OnOneClick(() => PitcherMasteryDialog.Open(Mastery));
    }

    public void Set(ICharacter shown)
    {
        character = shown;
        // A card without a master counts as material, so it gets no grade and no learned skills.
        bool material = character.CharacterMaster?.IsMaterial() != false;
        skillGrade.Object.Active = !material;
        skillGrade.Rank = character.AvailableSkills.GetSkillRank();
        if (material) acquiredSkills.SetNull();
        else ShowLearned();
        var inborn = character.InbornSkills.WorriesLast();
        inbornSkills.Object.DestroyChildren();
        foreach (var skill in inborn) inbornSkill.Copy<SkillListDialogListItem>(inbornSkills.Object).Set(skill);
        // Sets two things at once: the notice appears when there are no talents, and the button
        // appears when there are some.
        inbornButton.Object.Active = !(noInbornSkills.Active = inborn.Count == 0);
        breakingBalls.Set(character);
        // Read before the list may be hidden below, so it still says that she pitches when the
        // field has replaced the list.
        bool pitches = breakingBalls.Object.Active;
        // The field replaces the list of pitches if there is room: a pitcher with 2 talents gets
        // the field, one with 3 keeps the list.
        if (pitchField.Object.Active = pitches && inborn.Count <= FewTalents)
        {
            pitchField.Show(character);
            breakingBalls.Object.Active = false;
        }
        aboutText.Value = character.ProfileMaster?.description ?? "";
        about.Active = !pitches && !material && aboutText.Value != "";
        harmonyButton.Object.Active = character.Rarity == RarityEnum.UR && character.CharacterTacticArt != null;
        harmonyTitle.Value = character.CharacterTacticArt?.TitleOn(character) ?? "";
        masteryButton.Object.Active = Mastery != null;
        masteryTitle.Value = Mastery?.title ?? "";
        // Stays last, since it reads which buttons, text and pitches are visible and how high the
        // learned skills are.
        ArrangeTalents(isNarrow: pitches || inborn.Count > FewTalents);
    }

    /// Includes skills learned through trust, which need no slots. With a third line, the lines are lower.
    void ShowLearned()
    {
        // Trust skills are added to the skills, the slots and the cells alike, so they never take
        // a slot from the others. With 5 columns, 10 cells fill two lines and an 11th makes the
        // block long, which lowers the cells from 33 to 29 and raises the block from 100 to 126.
        var trusted = character.SkillsByTrust;
        int cells = SkillsDetail.MaxSlots + trusted.Count;
        bool isLong = cells > 2 * learnedSkills.Columns;
        learnedSkills.Cell = learnedSkills.Cell with { Y = isLong ? 29 : 33 };
        acquiredSkills.Rect.Height = isLong ? 126 : 100;
        acquiredSkills.Set([.. character.AvailableSkills.StrongestFirst(), .. trusted], character.SkillSlots + trusted.Count, cells);
    }

    // Narrow talents need more lines, which may take the space of the buttons below.
    void ArrangeTalents(bool isNarrow)
    {
        bool hasButtons = harmonyButton.Object.Active || masteryButton.Object.Active;
        // Narrow talents may grow from 132 to 168, but not when a button needs those 36.
        float wish = isNarrow && !hasButtons ? TalentsHeight + RoomOfButtons : TalentsHeight;
        // What the other visible parts leave over. On a page 300 high with learned skills of 100,
        // a button and the line of text, that is 300 - 4 - 100 - 36 - 40 = 120. This is less than
        // the wished 132, so the talents get 120 and their cells 120 - 28 = 92.
        float room = Rect.Height - Gap - acquiredSkills.Rect.Height - (hasButtons ? RoomOfButtons : 0)
            - (about.Active || breakingBalls.Object.Active ? RoomOfLine : 0);
        talents.Rect.Height = Math.Min(wish, room);
        inbornSkills.Cell = new(isNarrow ? NarrowTalent : WideTalent, talents.Rect.Height - TalentsTitle);
    }
}
