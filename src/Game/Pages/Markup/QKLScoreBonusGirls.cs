using Quorvin.Characters;
using Quorvin.Match;

namespace Quorvin.QKL;

/// Girls whose cards all have the same bonus in a ranking, cheering side by side.
public sealed class QKLScoreBonusGirls : Component
{
    [Layout] readonly Text worth = null!;
    [Layout] readonly SceneObject row = null!, girl = null!;

    public void InitData(int coefficient, IEnumerable<int> girls)
    {
        worth.Value = Localize.I.Format("ScoreBonusEach", MatchCommon.GetPercentString(coefficient));
        foreach (int id in girls)
        {
            var place = girl.Copy(row);
            place.InChildren<SmallFigure>()!.Person = PersonIds.Of(id);
            place.Find<Text>("name").Value = Master.CharacterProfile.Get(id)!.CardName;
        }
    }
}
