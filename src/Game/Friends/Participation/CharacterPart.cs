/*
 * Presents one girl with her picture, names, skill grade and skills, all set in one call.
 */
using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin.Scene.Participation;

/// The girl who is to leave, is away, or has come back.
public sealed class CharacterPart : Component
{
    [Layout] readonly LiveFigure characterImage = null!;
    [Layout] readonly Text asKnowAsName = null!, name = null!;
    [Layout] readonly Image place = null!, skillEvaluationIcon = null!;
    [Layout] readonly SkillIndicatorList skillIndicatorList = null!;

    public void SetCharacter(ICharacter model)
    {
        // Without master data nothing is touched, so whatever was shown before stays.
        if (model.CharacterMaster is not { } master) return;
        Get<MemberCard>()!.Show(master);
        place.Picture = CardPictures.Of(master, CardPart.Place, CardView.Wide);
        // The greeting pose is built on a shot without a name, in the outfit she plays in.
        characterImage.Shot = Match.Bearing.Greeting(new("") { Outfit = Shot.PlayedIn }, master);
        (asKnowAsName.Value, name.Value) = (master.asKnownAs, model.ProfileMaster?.FullName ?? "");
        skillEvaluationIcon.Picture = RankIcon.GetSprite(model.AvailableSkills.GetSkillGrade());
        // The slots are passed along with the skills, so the list knows her capacity too.
        skillIndicatorList.SetSkills([.. model.AvailableSkills.Masters()], model.SkillSlots);
    }
}
