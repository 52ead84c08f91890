using Quorvin.Characters;
using Quorvin.Seasons;

namespace Quorvin.Scene.Drill;

/// One or two small figures who stand for all that practise on a field.
public sealed class DrillSdCharacterMotionController : Component
{
    const string PrefabPathFormat = "AnimationPrefabs/Drill/Pre_Drill_SDChara_{0:D2}", PrefabFinishPath = "AnimationPrefabs/Drill/Pre_Drill_SDChara_Finish";

    [Layout] readonly SceneObject primaryPosition = null!, secondaryPosition = null!;

    public void Show(Model.Drill drill)
    {
        primaryPosition.DestroyChildren();
        secondaryPosition.DestroyChildren();
        List<int> girls = drill.Started ? drill.GetDisplayProfileId(reset: true) : [];
        string path = drill.Finished ? PrefabFinishPath : string.Format(PrefabPathFormat, drill.DrillMaster?.animationId);
        if (girls is [var first, ..]) Place(Layouts.Find(path), primaryPosition, first);
        // The second may have something else to do.
        if (girls is [_, var second, ..]) Place(Layouts.Find($"{path}_pair") ?? Layouts.Find(path), secondaryPosition, second);
    }

    static void Place(SceneObject? practice, SceneObject place, int profileId)
    {
        if (practice == null) return;
        foreach (var figure in practice.Copy(place).AllInChildren<SmallFigure>(inactive: true))
            (figure.Person, figure.Outfit) = (PersonIds.Of(profileId), Wardrobe.InSeason(figure.Outfit));
    }
}
