using System.Numerics;
using Quorvin.Characters;
using Quorvin.Seasons;

namespace Quorvin.Scene.Drill;

/// All girls who practice on a field: two in the middle, the others beside them. When the drill is over, all of them call the player.
public sealed class DrillSdCharacterMotionController : Component
{
    const string PrefabPathFormat = "AnimationPrefabs/Drill/Pre_Drill_SDChara_{0:D2}", PrefabFinishPath = "AnimationPrefabs/Drill/Pre_Drill_SDChara_Finish";

    /// The distance between two girls who call.
    const float ArmsLength = 84;

    /// The positions on one side, relative to the first one. Both sides face the middle.
    static readonly Vector2[] OfSide = [Vector2.Zero, new(-76, 18), new(-38, 66)];

    [Layout] readonly SceneObject primaryPosition = null!, secondaryPosition = null!;

    public void Show(Model.Drill drill)
    {
        primaryPosition.DestroyChildren();
        secondaryPosition.DestroyChildren();
        if (!drill.Started) return;
        if (drill.Finished)
        {
            var all = drill.DrillCharacters;
            var middle = (secondaryPosition.Rect.Position - primaryPosition.Rect.Position) / 2;
            foreach (var (i, girl) in all.Index())
                Place(FigureOf(PrefabFinishPath, isSecond: i % 2 > 0), primaryPosition, girl.CharacterProfileId,
                    middle + new Vector2((i - (all.Count - 1) / 2f) * ArmsLength, 0));
            return;
        }
        string path = string.Format(PrefabPathFormat, drill.DrillMaster?.animationId);
        int[] girls = [.. drill.GetDisplayProfileId(reset: true).Union(drill.DrillCharacters.Select(girl => girl.CharacterProfileId))];
        // Adds the girls from back to front.
        for (int i = Math.Min(girls.Length, 2 * OfSide.Length) - 1; i >= 0; i--)
            Place(FigureOf(path, isSecond: i > 0), (i + 1) / 2 % 2 > 0 ? secondaryPosition : primaryPosition, girls[i], OfSide[i / 2]);
    }

    // The second girl may have a different motion.
    static SceneObject? FigureOf(string path, bool isSecond) => (isSecond ? Layouts.Find($"{path}_pair") : null) ?? Layouts.Find(path);

    static void Place(SceneObject? practice, SceneObject place, int profileId, Vector2 offset)
    {
        if (practice == null) return;
        var copy = practice.Copy(place);
        copy.Rect.Position += offset;
        foreach (var figure in copy.AllInChildren<SmallFigure>(inactive: true))
            (figure.Person, figure.Outfit) = (PersonIds.Of(profileId), Wardrobe.InSeason(figure.Outfit));
    }
}
