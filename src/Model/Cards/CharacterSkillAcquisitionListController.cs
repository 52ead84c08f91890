/*
 * Takes all its behaviour from PlayerModelController, applied to the skill offers.
 */
namespace Quorvin.Model;

public class CharacterSkillAcquisitionListController : PlayerModelController<CharacterSkillAcquisitionList>;
