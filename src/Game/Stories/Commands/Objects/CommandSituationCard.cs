/*
 * Looks up a card by its id and makes two hidden objects of the same size on the first layer from
 * its pictures. Later siblings are drawn in front, so the background has to be made before the
 * character. The suffix gives it a name of its own: a card named "a" has its background in "a_bg",
 * and scripts have to show both.
 */
namespace Quorvin.Dirarorev;

/// Creates the picture of a card and, behind it, its background. Both are invisible at first.
public sealed class CommandSituationCard : DramaCommand
{
    const int FixedWidth = 1700, FixedHeight = 1000;
    const string BackgroundSuffix = "_bg";

    protected override void Register() => AddLocking("situationCard", arguments =>
    {
        int id = arguments.Int("id", -1);
        if (Master.Character.Get(id) is not { } card)
        {
            CoreDebug.LogError($"character not found.[id:{id}][CommandSituationCard.Execute]");
            return;
        }
        Make(arguments.Path("name") + BackgroundSuffix, card.GetBackgroundSprite());
        Make(arguments.Path("name"), card.GetCharacterSprite());
    });

    static void Make(string name, Picture picture)
    {
        // Without the stage or the template, the picture is left out and nothing is logged.
        if (CommonDef.FindBase(CommonDef.StageLayer.First) is not { } stage
            || ResourceManager.I.LoadObject<SceneObject>(CommonDef.SpritePath) is not { } template) return;
        var copy = template.Copy(stage, name);
        copy.Rect.Size = new(FixedWidth, FixedHeight);
        var image = copy.Get<Image>()!;
        (image.Picture, image.Mode) = (picture, PictureMode.Contain);
        copy.Active = false;
    }
}
