/*
 * Names the view modes by string constants, each equal to its identifier.
 */
namespace Quorvin.Scene.CharacterTraining;

public static class ViewModeName
{
    public const string Init = "Init", Levelup = "Levelup", Awakening = "Awakening", Skill = "Skill", SkillAcquisition = "SkillAcquisition",
        HallOfFame = "HallOfFame";
}
