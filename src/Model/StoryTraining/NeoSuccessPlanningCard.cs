/*
 * Presents a practice card in the same way whether it comes from a script table or from a master
 * row. The constructors copy what stays fixed, such as title and rarity, while id, categories,
 * lifetime and price are looked up on each access. Effects and conditions are built on first use
 * and then kept.
 */
using Quorvin.Model.Master;
using Quorvin.Scripting;
using Quorvin.SuccessCardGame;

namespace Quorvin.Model;

/// A card in the scripts of a running game. Changing values are read on every access.
public class NeoSuccessPlanningCard : ISuccessPlanningCard
{
    /// <summary>
    /// Exactly one of table and model is set, depending on the constructor. The properties below
    /// try one and fall back to the other, which is why they can use "!" on it.
    /// </summary>
    readonly LuaObject? table;
    readonly SuccessPlanningCard? model;
    readonly string? description;
    IReadOnlyList<SuccessPlanningCardEffect>? effects;
    IReadOnlyList<SuccessPlanningCardCondition>? conditions;

    public NeoSuccessPlanningCard(LuaObject table)
    {
        // Has to be set before the lookup below: Id reads the table, and without it would go to
        // the model, which is null here.
        this.table = table;
        // The player may have changed the language since the run began.
        (Title, description) = Manager.Master.SuccessPlanningCard.Get(Id) is { } row
            ? (row.title, row.description) : (table.Get<string>("title"), table.Get<string>("description"));
        (CardGroupOrigin, Rarity, MaxLifetime, ImageId) = (table.Int("cardGroup"), table.Int("rarity"), table.Int("maxLifetime"), table.Int("imageId"));
    }

    /// For cards of special practices, the scripts only contain the ids.
    public NeoSuccessPlanningCard(SuccessPlanningCard model)
    {
        this.model = model;
        (Title, description) = (model.title, model.description);
        (CardGroupOrigin, Rarity, Level, MaxLifetime, ImageId) = (model.cardGroup, model.rarity, model.level, model.maxLifetime, model.imageId);
    }

    public string? Title { get; }
    /// <summary>
    /// The lifetime is put in on each access, since it can change while the title and the raw text
    /// stay the same.
    /// </summary>
    public string? Description => ISuccessPlanningCard.WithDays(description, CurrentLifetime);
    public int CardGroupOrigin { get; }
    public int Rarity { get; }
    /// <summary>
    /// Only filled from a master row; a card from a script table reports 0.
    /// </summary>
    public int Level { get; }
    public int MaxLifetime { get; }
    public int ImageId { get; }
    /// <summary>
    /// Null for a card from a script table.
    /// </summary>
    public Uniform? Uniform => model?.Uniform;
    public bool AdditionalCard { get; set; }

    public int Id => table?.Int("id") ?? model!.id;
    /// <summary>
    /// The cast to the nullable enum keeps the null of a missing table, so that the model is used
    /// instead.
    /// </summary>
    public SuccessPlanningCard.CardRootCategory RootCategory => (SuccessPlanningCard.CardRootCategory?)table?.Int("rootCategory") ?? model!.rootCategory;
    public SuccessPlanningCard.CardTypeCategory TypeCategory => (SuccessPlanningCard.CardTypeCategory?)table?.Int("typeCategory") ?? model!.typeCategory;
    public int CurrentLifetime => table?.Int("currentLifetime") ?? model!.CurrentLifetime;
    /// <summary>
    /// A script table without a price has no model to fall back to, so the result is the default
    /// score.
    /// </summary>
    public SuccessCardScore Price => table?.Find("price") is { } price ? SuccessCardScore.Of(price) : model?.Price ?? default;

    // A run keeps the cards with which it began, even if the tables have changed since.
    public IReadOnlyList<SuccessPlanningCardEffect> Effects => effects ??= model?.Effects ?? table!.Value.Child("data").List("effects",
        row => new SuccessPlanningCardEffect
        {
            planningCardId = Id, positive = row.Bool("positive"), effect = row.Get<string>("effect") ?? "", value = row.Int("value"),
        });

    public IReadOnlyList<SuccessPlanningCardCondition> Conditions => conditions ??= model?.Conditions ?? table!.Value.Child("data").List("conditions",
        row => new SuccessPlanningCardCondition { planningCardId = Id, condition = row.Get<string>("condition") ?? "", value = row.Int("value") });
}
