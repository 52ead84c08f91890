/*
 * Fills one row of the drill results with the pictures and names of a pair and the friendship
 * points that the two have earned.
 */
namespace Quorvin.Scene.Drill;

/// Two girls who have practiced together.
public sealed class DrillBuddyResult : Component
{
    [Layout] readonly Image primaryCharacterImage = null!, secondCharacterImage = null!;
    [Layout] readonly Text names = null!, points = null!;

    /// <summary>
    /// Both ids are read by index, so the pair must hold at least two.
    /// </summary>
    public void Show(List<int> pair, int buddyPoint)
    {
        RoundSdFace.SetImage(primaryCharacterImage, pair[0], 1);
        RoundSdFace.SetImage(secondCharacterImage, pair[1], 1);
        names.Value = Localize.I.Format("DrillPairNames", Master.CharacterProfile.Get(pair[0])?.CardName, Master.CharacterProfile.Get(pair[1])?.CardName);
        points.Value = $"+{buddyPoint}";
    }
}
