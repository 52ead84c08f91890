namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;

/// Somebody turns the game.
public sealed class TideBreakAnimationController : StageSetAnimationController
{
    [Layout] readonly Image character = null!;
    [Layout] readonly Text title = null!, summary = null!;

    public void SetTideBreak(int characterId)
    {
        if (Master.CharacterTideBreak.GetByCharacterId(characterId) is { } row) SetTideBreak(row.title, row.introduction, row.imageId);
        else Log.Error("ムードブレイクのマスターデータがありません");
    }

    public void SetTideBreak(string title, string summary, int imageId)
    {
        (this.title.Value, this.summary.Value) = (title, summary);
        character.Picture = Master.Character.Get(imageId)?.GetCharacterListLargeSprite();
    }
}
