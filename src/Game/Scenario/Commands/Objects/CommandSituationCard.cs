/*
 * Registers "situationCard", which puts two images of a card on the stage for later commands to
 * show. With the name "hero", the picture is called "hero" and the background "hero_bg". Both are
 * looked up before anything is made, so a card that lacks one logs an error and leaves no half
 * pair behind.
 */
using Quorvin.Model;

namespace Quorvin.Dirarorev;

/// A card's picture and, behind it, its background. Both wait hidden.
public sealed class CommandSituationCard : DramaCommand
{
    const int fixedWidth = 1700, fixedHeight = 1000;
    const string backgroundSuffix = "_bg";

    protected override void Register() => AddLocking("situationCard", arguments =>
    {
        // Without an id, the lookup uses -1, which also appears in the error.
        int id = arguments.Int("id", -1);
        if (Master.Character.Get(id) is not { } card)
        {
            CoreDebug.LogError($"character not found.[id:{id}][CommandSituationCard.Execute]", "red");
            return;
        }
        if (card.GetBackgroundSprite() is not { } background || card.GetCharacterSprite() is not { } picture)
        {
            CoreDebug.LogError($"card picture not found.[id:{id}][CommandSituationCard.Execute]", "red");
            return;
        }
        // The background is made first, so that the picture comes to lie in front of it.
        Make(arguments.Path("name") + backgroundSuffix, background);
        Make(arguments.Path("name"), picture);
    });

    static void Make(string name, Picture picture)
    {
        if (CommonDef.FindBase(CommonDef.eBASEID.FIRST) is not { } stage || ResourceManager.I.LoadObject<SceneObject>(CommonDef.spritePath) is not { } template) return;
        var copy = template.Copy(stage, name);
        copy.Rect.Size = new(fixedWidth, fixedHeight);
        copy.Get<Image>()!.Picture = picture;
        copy.Active = false;
    }
}
