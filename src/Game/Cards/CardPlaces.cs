using Quorvin.Scene.CharacterList;
using Quorvin.Scene.CharacterTraining;

namespace Quorvin;

static class CardPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("team", _ => CharacterMenuScene.ChangeScene())
        {
            // Without today's offers, the girl might be sent to a lesson that isn't available.
            AskedAtHome = () => [new WarehousesSpecifyTask(Player.CharacterProfiles.GetWarehouseSupporters()), new CharacterSkillAcquisitionListTask()],
        });
        Places.Add(new("members", _ => CharacterListScene.ChangeScene(CharacterListViewMode.Default, 0, SceneOption.None)));
        Places.Add(new("reserve", _ => WarehousesTopScene.ChangeScene()));
        Places.Add(new("levelup", path => Choose((ulong?)path.Int(1) ?? NextToTrain?.id ?? 0)));
        // Opens the training of the girl who gains most by it. "nurture/talents" opens a girl whose
        // talents can rise, "nurture/levels" one who is below her highest level.
        Places.Add(new("nurture", path =>
        {
            var (girl, view) = path.Word(1) switch
            {
                "talents" => (Player.Character.NextForTalents(), ViewModeName.Skill),
                "levels" => (Player.Character.NextForLevels(), ViewModeName.Levelup),
                _ => (NextToTrain, null),
            };
            if (girl != null) CharacterTrainingScene.ChangeScene(girl.id, view);
            else Choose(0);
        }));
        // "awakening/7" leads to her own page.
        Places.Add(new("awakening", path =>
        {
            if (path.Int(1) is { } girl) CharacterTrainingScene.ChangeScene((ulong)girl);
            else Choose((Player.Character.Characters.Find(girl => girl.IsAbleToAwake() && !girl.IsInPractice()) ?? Player.Character.NextToAwake())?.id ?? 0);
        }));
    }

    /// A new girl, once all players of the team are trained.
    static Character? NextToTrain => Player.Character.NextToTrain() ?? Prospect.Find(forTrainer: true)?.Girl;

    /// Lets the player choose whom to train. Proposes the given card, unless it is 0.
    static void Choose(ulong proposed) => CharacterListScene.ChangeScene(CharacterListViewMode.Default, proposed, SceneOption.None);
}
