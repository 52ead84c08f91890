/*
 * Fills one row of a board from a Data object and opens that school's line-up on a press.
 * BoardLines creates the objects sorted by score and sets their ranks in a second pass, so SetData
 * should get them only after that. The press handler reads the row's latest data, which means that
 * a row can be filled again for another school.
 */
using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

/// A school on a board. A press shows its line-up.
public sealed class RankingBoardItem : Component
{
    public sealed class Data
    {
        public int Rank; // 0 until it is known
        public int Score;
        public bool IsOwn;
        public int TeamGradeScore;
        public string SchoolName = "";
        public int SchoolSuffix;
        public int CaptainId; // the id of her card
        public int EpithetId;
        public MatchDetailOrder EnemyOrder = new();
    }

    const int Medals = 3;

    [Layout] readonly Text rankNumber = null!, scoreText = null!, schoolNameText = null!, epithet = null!;
    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly Image crest = null!, captain = null!;
    [Layout] readonly SceneObject youIconObject = null!, own = null!, way = null!;
    [Layout] readonly SceneObject[] medals = null!;

    Data? shown;

    protected override void OnCreated() =>
        Get<Button>().OnOneClick(() => EnemyOrderFormationScene.ChangeScene(new(shown!.EnemyOrder), SceneOption.Additive));

    public void SetData(Data data)
    {
        shown = data;
        rankNumber.Value = RankingCommon.GetStringOfValueOrConvertHyphen(data.Rank, data.Rank);
        // The entry at index 3 stands for all ranks without a medal. Rank 2 turns on index 1
        // alone, while rank 4 and the unknown rank 0 turn on index 3.
        for (int i = 0; i < medals.Length; i++) medals[i].Active = data.Rank == i + 1 || i == Medals && data.Rank is < 1 or > Medals;
        scoreText.Value = RankingCommon.GetStringOfValueOrConvertHyphen(data.Score, data.Score);
        schoolNameText.Value = PlayerExtension.SchoolNameWith(data.SchoolName, data.SchoolSuffix);
        teamEvaluation.SetImage(data.TeamGradeScore);
        // Null if the order has no captain; the crest and the portrait both depend on it.
        var uniform = data.EnemyOrder.GetCaptain()?.uniform;
        crest.Picture = Crests.Of(data.SchoolName, uniform);
        captain.Picture = Master.Character.Get(data.CaptainId)?.GetCharacterListSquareSprite(uniform);
        (own.Active, youIconObject.Active, way.Active) = (data.IsOwn, data.IsOwn, !data.IsOwn);
        // The player's own row can't be pressed, so it opens no line-up.
        Get<Button>()!.Interactable = !data.IsOwn;
        epithet.Value = Master.Epithet.Get(data.EpithetId)?.title ?? "";
        epithet.Object.Active = epithet.Value != "";
    }
}
