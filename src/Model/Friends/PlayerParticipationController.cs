/*
 * Derives from one nullable participation whether a card can be sent, is away or is back, and
 * which skill, girl and school belong to it.
 */
namespace Quorvin.Model;

public class PlayerParticipationController : PlayerModelController<PlayerParticipation>
{
    Participation? Practice => Data?.practice;

    /// A card can be sent.
    public bool Dispatchable => Data is { practice: null };
    /// <summary>
    /// Not the opposite of Dispatchable: without Data both are false.
    /// </summary>
    public bool InPractice => Practice != null;

    /// She is back, and the player hasn't seen it yet.
    public bool Greetable => Practice?.ReturnAtTime() == TimeSpan.Zero;
    public bool SkillLearnable => Greetable && Practice!.learnableSkillId != null;
    public Master.Skill? SkillToLearn => SkillLearnable ? Practice!.GetLearnedSkill() : null;
    public Character? ParticipationCharacter => Practice == null ? null : Player.Character.GetCharacterById(Practice.userCharacterId);
    public Friendship? ParticipationSchool => Practice?.school;

    /// <summary>
    /// Without a participation null is compared with the id, which gives false even for 0.
    /// </summary>
    public bool IsInPracticeCharacter(ulong id) => Practice?.userCharacterId == id;
}
