/*
 * Draws one slip: the names of its conditions, the faces of the best girls and a mark for the kind
 * of its first condition. Init sets each text, face and mark anew, so a view can be reused for
 * another slip. A click hands over the slip of the latest Init.
 */
using static Quorvin.Model.Master.AdventureScoutPolicy;

namespace Quorvin.Dialog.AdventureScoutEventDialog;

/// A slip with its conditions, and some of the girls who meet them.
public sealed class ScoutPolicyElementView : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly List<Text> policyTexts = [];
    [Layout] readonly List<RoundSdFace> faces = [];
    [Layout] readonly PositionMark positionMark = null!;
    [Layout] readonly ElementMark elementMark = null!;
    [Layout] readonly RarityPlate rarityPlate = null!;
    [Layout] readonly SceneObject schoolMark = null!;

    Action? onClick;

    protected override void OnCreated() => button.OnOneClick(() => onClick?.Invoke());

    public void Init(AdventureScoutPolicyContent content, IEnumerable<Character> best, Action<AdventureScoutPolicyContent> onClick)
    {
        this.onClick = () => onClick(content);
        foreach (var (i, text) in policyTexts.Index()) text.Value = content.scoutPolicies.ElementAtOrDefault(i)?.PolicyName ?? "";
        // Cards can share a profile, so duplicates are removed before the faces are filled;
        // otherwise one girl could take several places.
        int[] girls = [.. best.Select(girl => girl.CharacterProfileId).Distinct().Take(faces.Count)];
        // Places beyond the last girl get id 0.
        foreach (var (i, face) in faces.Index()) face.Load(girls.ElementAtOrDefault(i), 1);
        var first = content.scoutPolicies.FirstOrDefault();
        var type = first?.Type ?? PolicyType.Unknown;
        (positionMark.Object.Active, elementMark.Object.Active) = (type == PolicyType.ThumbnailPrimaryPosition, type == PolicyType.Element);
        (rarityPlate.Object.Active, schoolMark.Active) = (type == PolicyType.BaseRarity, type is PolicyType.SchoolGrade or PolicyType.CharacterProfile);
        // The same value is read as position, element or rarity, depending on the type. An active
        // mark proves that a first condition exists, since a missing one counts as Unknown.
        if (positionMark.Object.Active) positionMark.Position = (Position.Index)first!.value;
        if (elementMark.Object.Active) elementMark.Element = Model.Master.Character.IntToElement(first!.value);
        if (rarityPlate.Object.Active) rarityPlate.Rarity = (RarityEnum)first!.value;
    }
}
