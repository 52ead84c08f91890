/*
 * Routes the quest requests, mostly through an ErrandBook built for the call, and refuses a step
 * id that the master data lacks.
 */
namespace Quorvin.LocalServer;

/// The errands of the girls in town.
sealed class Errands : Feature
{
    public Errands()
    {
        Get("/quests", c => new ErrandBook(c).List());
        Get("/quests/flag", c => c.Save.Errands.notes);
        Post("/quests/step", c => new ErrandBook(c).Do(Master.QuestStep.Get(c.Number("stepId")) ?? throw new Refusal(Reason.ErrandChanged)));
        Put("/quests/{0}/reset", c => new QuestReset { quest = new ErrandBook(c).Reset(c.Number(0)) });
    }
}
