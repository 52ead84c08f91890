/*
 * Shows a girl's profile, abilities and skills beside her trust board. Refresh stores the profile
 * in a field and fills all parts from it; the buttons read the same field when they are tapped, so
 * they act for the girl of the last Refresh. ShowPoints labels the skill buttons with the same
 * NeedsSupporter test that Raise uses on a tap, so words and effect agree: either
 * OnSupporterWanted is raised, or the dialog for distributing points opens.
 */
using Quorvin.Characters;
using Quorvin.Dialog.CharacterTrustDetail;
using Quorvin.Model.Master;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Scene.CharacterTrustDetail;

/// The girl of a trust board, with the abilities and skills that she has gained through trust.
public sealed class CharacterDetailView : Component
{
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Text characterName = null!, trustRank = null!, trustPoint = null!;
    [Layout] readonly Marks trustSteps = null!;
    [Layout] readonly SceneObject fielderPotential = null!, pitcherPotential = null!;
    [Layout] readonly Text power = null!, meet = null!, defense = null!, agility = null!, ballSpeed = null!, accuracy = null!, stamina = null!;
    [Layout] readonly SkillIndicatorList characterSkillIndicatorList = null!, captainSkillIndicatorList = null!;
    [Layout] readonly SceneObject characterSkillPoint = null!, captainSkillPoint = null!;
    [Layout] readonly RankMark skillGrade = null!;
    [Layout] readonly Button statusChangeButton = null!, skillDetailButton = null!, characterSkillButton = null!, captainSkillButton = null!;

    PlayerCharacterProfile profile = new();

    /// Raised with the kind of skills that needs a supporter.
    public Action<SkillNodeType>? OnSupporterWanted { get; set; }

    protected override void OnCreated()
    {
        // If the fielding values are visible now, the pitching values come next, so each tap
        // switches sides.
        statusChangeButton.OnClick(() => ShowPitching(fielderPotential.Active));
        // The skills are collected at the tap, those with the most grade points first; equal ones
        // are ordered by id.
        skillDetailButton.OnOneClick(() =>
            TrustLearnedSkillDetailDialog.Open(new(profile.characterProfileId,
                [.. Masters(profile.AllSkills).OrderByDescending(skill => skill.gradePoint).ThenBy(skill => skill.id)])));
        characterSkillButton.OnOneClick(() => Raise(SkillNodeType.CharacterSkill));
        captainSkillButton.OnOneClick(() => Raise(SkillNodeType.CaptainSkill));
    }

    public void Refresh(int profileId)
    {
        // An unknown id leaves the view and the stored profile as they were.
        if (Master.CharacterProfile.Get(profileId) is not { } master)
        {
            Log.Error("No table knows this girl");
            return;
        }
        // For pitchers, the pitching values are shown first.
        if (profile.characterProfileId != profileId) ShowPitching(Master.Character.GetByProfileId(profileId).Any(card => card.IsPitcher()));
        // Has to follow the comparison above, which needs the previous girl. A refresh for the
        // same girl thus keeps the side that the player has chosen.
        profile = Player.CharacterProfiles.GetOrCreateByProfileId(profileId);
        face.Person = PersonIds.Of(profileId);
        // Trust rank 1 becomes the enum value 0, rank 2 the value 1, and so on.
        Get<MemberCard>()!.Rarity = (RarityEnum)(profile.trustRank - 1);
        (characterName.Value, trustRank.Value, trustPoint.Value) = (master.FullName, $"{profile.trustRank}", $"{profile.trustPoint:N0}");
        trustSteps.ShowTrust(profileId, profile.Step);
        // The maximum decides, not the current effect, so a girl who can gain ball speed later
        // shows it from the start. Without a maximum, the comparison with null is false and the
        // value is hidden.
        ballSpeed.Object.Parent!.Active = Master.TrustEffect.GetMaximumEffect(profileId)?.ballSpeed > 0;
        // Without a current effect an empty one is shown, so that no values of another girl
        // remain.
        ShowAbilities(Master.CharacterProfile.GetCurrentEffect(profileId) ?? new());
        characterSkillIndicatorList.SetSkills(Masters(profile.CharacterSkills), SkillNodeType.CharacterSkill.ToSkillSlot());
        captainSkillIndicatorList.SetSkills(Masters(profile.CaptainSkills), SkillNodeType.CaptainSkill.ToSkillSlot());
        skillGrade.Rank = profile.AllSkills.GetSkillRank();
        ShowPoints(characterSkillButton, characterSkillPoint, SkillNodeType.CharacterSkill);
        ShowPoints(captainSkillButton, captainSkillPoint, SkillNodeType.CaptainSkill);
    }

    void ShowPitching(bool pitching) => (pitcherPotential.Active, fielderPotential.Active) = (pitching, !pitching);

    void ShowAbilities(TrustEffect effect)
    {
        foreach (var (text, value) in new[]
            { (power, effect.power), (meet, effect.meet), (defense, effect.defence), (agility, effect.agility), (accuracy, effect.accuracy),
                (stamina, effect.stamina) })
            text.Value = Localize.I.Format("TrustStatusValueFormat", value);
        ballSpeed.Value = Localize.I.Format("BallSpeedFormat", Localize.I.Format("TrustStatusValueFormat", effect.ballSpeed));
    }

    void Raise(SkillNodeType type)
    {
        // With 3 points, all used, a free place only counts if a suitable girl exists; otherwise
        // the dialog opens to change skills. With no points at all, any free place is enough.
        if (NeedsSupporter(type)) OnSupporterWanted?.Invoke(type);
        else CharacterTrustPanelView.OpenTrustSkillDistributeDialog(profile.characterProfileId, type);
    }

    /// All points are used, and another supporter is available.
    bool NeedsSupporter(SkillNodeType type) => profile.GetRemainSkillPoint(type) == 0
        && profile.FreePlaces(type).Any(place => profile.GetTotalSkillPoint(type) == 0 || place.ExistTargetCharacter());

    void ShowPoints(Button button, SceneObject badge, SkillNodeType type)
    {
        bool needsSupporter = NeedsSupporter(type);
        var first = Master.TrustNode.FirstOf(profile.characterProfileId, type);
        int left = profile.GetRemainSkillPoint(type), total = profile.GetTotalSkillPoint(type);
        // The cases build on each other: a wanted supporter comes first, then a girl without
        // points is told the rank and level of the first place, and only then does the number of
        // unused points choose between changing and distributing.
        button.Object.Find<Text>("label").Value = needsSupporter ? Localize.I.Get("TrustFindSupporter")
            : total == 0 ? Localize.I.Format("TrustPointsFrom", first?.requireTrustRank, first?.requireTrustLevel)
            : Localize.I.Get(left == 0 ? "TrustSkillChange" : "TrustSkillDistributeTransfer");
        button.OpenUnless(needsSupporter || total > 0 ? null : "TrustPointsLater", first?.requireTrustRank, first?.requireTrustLevel);
        badge.Active = left != 0;
        // The badge may just have been switched off, so the search has to include inactive
        // objects.
        badge.InChildren<Text>(inactive: true)!.Value = $"{left}";
    }

    /// <summary>
    /// OfType skips null, so skills without a master entry are left out.
    /// </summary>
    static Skill[] Masters(IEnumerable<Model.Skill> skills) => [.. skills.Select(skill => skill.SkillMaster).OfType<Skill>()];
}
