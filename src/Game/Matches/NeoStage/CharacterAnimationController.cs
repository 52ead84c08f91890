namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.AtBatDrama;
using Quorvin.Model;
using Skill = Quorvin.Match.Data.Skill;

/// A scene with people. If its layout has a part for each kind of play, the same girl has a place in each part.
public class CharacterAnimationController : StageSetAnimationController
{
    [Layout] readonly Text? specificSkillTitle, specificSkillWords;

    Model.Master.Character? announceCharacter;

    List<CharacterImage> Places => Object.AllInChildren<CharacterImage>(inactive: true);
    IEnumerable<CharacterImage> PlayerPlaces => Places.Where(place => !place.Enemy);

    /// Places without a character stay as they are in the layout.
    public void SetPlayerCharacters(IEnumerable<ICharacter> characters)
    {
        foreach (var (place, character) in PlayerPlaces.Zip(characters)) place.SetCharacter(character);
    }

    public void SetSamePlayerCharacter(ICharacter? character, IReadOnlyList<string>? joys = null) => SetSame(character, enemy: false, joys);
    public void SetSameEnemyCharacter(ICharacter? character) => SetSame(character, enemy: true);

    void SetSame(ICharacter? character, bool enemy, IReadOnlyList<string>? joys = null)
    {
        if (character == null) return;
        foreach (var place in Places.Where(place => place.Enemy == enemy)) place.SetCharacter(character, joys);
    }

    /// Call this before the characters are set. Their faces then show how things stood before the play.
    internal void SetMoment(Ease ease)
    {
        foreach (var place in Places) place.Moment = ease;
    }

    public void SetCharacterFacial(string expression)
    {
        foreach (var place in PlayerPlaces) place.SetExpression(expression);
    }

    /// Shows only the skills that help her at this moment, the rarest first.
    public void SetSkills(IEnumerable<Skill> skills)
    {
        Skill[] working = [.. skills.Where(skill => skill is { inActive: false, SkillMaster.isWorry: false })
            .OrderByDescending(skill => skill.SkillMaster?.rarity)];
        foreach (var captions in Object.AllInChildren<CharacterSkillSet>(inactive: true)) captions.SetSkills(working);
    }

    public void SetSpecificSkill(Skill skill)
    {
        specificSkillTitle?.Value = skill.skillName;
        specificSkillWords?.Value = skill.SkillMaster?.description ?? "";
    }

    // Called by animations.
    public void SetAnnounceCharacter(int index) => announceCharacter = Places.Find(place => place.VoiceIndex == index)?.Model;

    public void PlayCardVoice(string voiceId)
    {
        if (announceCharacter != null) AudioManager.I.PlayVoiceCard(announceCharacter.soundId, voiceId);
    }
}
