namespace Quorvin.Dirarorev;

/// A card's picture and, behind it, its background. Both wait hidden.
public sealed class CommandSituationCard : DramaCommand
{
    const int fixedWidth = 1700, fixedHeight = 1000;
    const string backgroundSuffix = "_bg";

    protected override void Register() => AddLocking("situationCard", arguments =>
    {
        int id = arguments.Int("id", -1);
        if (Master.Character.Get(id) is not { } card)
        {
            CoreDebug.LogError($"character not found.[id:{id}][CommandSituationCard.Execute]");
            return;
        }
        Make(arguments.Path("name") + backgroundSuffix, card.GetBackgroundSprite());
        Make(arguments.Path("name"), card.GetCharacterSprite());
    });

    static void Make(string name, Picture picture)
    {
        if (CommonDef.FindBase(CommonDef.eBASEID.FIRST) is not { } stage
            || ResourceManager.I.LoadObject<SceneObject>(CommonDef.spritePath) is not { } template) return;
        var copy = template.Copy(stage, name);
        copy.Rect.Size = new(fixedWidth, fixedHeight);
        var image = copy.Get<Image>()!;
        (image.Picture, image.Mode) = (picture, PictureMode.Contain);
        copy.Active = false;
    }
}
