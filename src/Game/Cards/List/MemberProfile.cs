/*
 * Fills the profile texts and the list of pitches for one member, and hides itself for materials
 * and for members without a profile.
 */
using Quorvin.Model;

namespace Quorvin.GUI;

/// Who a member is beside her numbers, and what she throws.
public sealed class MemberProfile : Component
{
    [Layout] readonly Text bornText = null!, interestText = null!, dreamText = null!, pitchesText = null!;
    [Layout] readonly SceneObject pitches = null!;

    public void Show(ICharacter character)
    {
        var profile = character.ProfileMaster;
        // Comparing with false also hides a character whose CharacterMaster is null.
        Object.Active = profile != null && character.CharacterMaster?.IsMaterial() == false;
        if (profile == null) return;
        bornText.Value = $"{profile.birthday} / {profile.threeSize}";
        (interestText.Value, dreamText.Value) = (profile.interest, profile.dream);
        // The highest level comes first: levels 3 and 5 give "B 5 / A 3".
        pitchesText.Value = string.Join(" / ", character.BreakingBalls.OrderByDescending(ball => ball.level)
            .Select(ball => $"{Master.BreakingBall.Get(ball.breakingBallId)?.title} {ball.level}"));
        pitches.Active = pitchesText.Value != "";
    }
}
