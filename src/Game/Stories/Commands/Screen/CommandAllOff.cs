/*
 * Empties the stage but keeps its framework: the canvases, cameras, event system and base objects
 * stay, while their contents go. ClearStage is static so that "endBgmSync" can use it too, before
 * it ends the drama. Without a root object, only the sounds are stopped.
 */
namespace Quorvin.Dirarorev;

/// Clears the stage: removes all objects that the script has created, and stops all sounds.
public sealed class CommandAllOff : DramaCommand
{
    static readonly CommonDef.StageLayer[] Layers = [.. Enum.GetValues<CommonDef.StageLayer>().Where(layer => layer != CommonDef.StageLayer.Max)];

    static readonly HashSet<string> Kept =
        [.. Layers.Select(CommonDef.GetCanvasName), CommonDef.EffectedCameraName, CommonDef.MainCameraName, CommonDef.UiCameraName, CommonDef.EventSystemName];

    protected override void Register() => Add("allOff", _ => ClearStage());

    public static void ClearStage()
    {
        if (DirarorevManager.I is { rootObject: { } root } manager)
        {
            // Copied to an array first, as in the loops below, so that destroying a child can't
            // disturb the enumeration.
            foreach (var child in root.Children.Where(child => !Kept.Contains(child.Name)).ToArray()) child.Destroy();
            foreach (var layer in Layers)
                foreach (var thing in root.Find(CommonDef.GetBaseObjectName(layer))?.Children.ToArray() ?? []) thing.Destroy();
            foreach (var thing in root.Find(CommonDef.MessageWindowBase)?.Children.ToArray() ?? []) thing.Destroy();
            // The base object of the Frame layer can be among these and has to stay; the loop over
            // the layers has already emptied it.
            foreach (var thing in root.Find(CommonDef.GetCanvasName(CommonDef.StageLayer.Frame))?.Children.ToArray() ?? [])
                if (thing.Name != CommonDef.GetBaseObjectName(CommonDef.StageLayer.Frame)) thing.Destroy();
            manager.MainScene?.InactivateAllObjects();
        }
        StopSounds();
    }

    static void StopSounds()
    {
        AudioManager.I.StopBgm();
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
    }
}
