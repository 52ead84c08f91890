/*
 * Compares the scouting plan with the character master and with itself: cards against rarities,
 * odds against 100 %, draws against odds, themes against the "ssr" cards. CheckOffers runs it as
 * part of the "rules" job. Faults are placed by searching the gachas file for a piece of its text,
 * so the searched strings have to match the way that file is written.
 */
using Quorvin.LocalServer;

namespace Quorvin.Pack;

/// Checks that every girl that can be scouted exists, and that the chances add up.
sealed partial class RuleCheck
{
    void CheckScouting(GameContent content, Faults faults)
    {
        var plan = content.Record<ScoutPlan>();
        foreach (var (rarity, cards) in plan.cards)
            foreach (int id in cards)
                if (Manager.Master.Character.Get(id) is not { } card) Fault($"{id}", $"there is no card {id}");
                else if (card.IsMaterial() || card.rarity != (int)Model.Master.Character.StringToRarity(rarity))
                    Fault($"{id}", $"{id} is no player of rarity {rarity}");

        // The tolerance absorbs floating-point error only: three odds of 33.3 add up to 99.9 and
        // are reported.
        foreach (var (name, odds) in plan.odds)
            if (Math.Abs(odds.Values.Sum() - 100) > 0.001) Fault($"\"{name}\": {{", $"the odds of '{name}' add up to {odds.Values.Sum():0.##} %");
        // A variation fails without a draw, with unknown odds, or with a 'last' that is set but
        // unknown. A null 'last' is fine.
        foreach (var way in plan.gachas.SelectMany(gacha => gacha.variations).Concat(plan.themeVariations))
            if (plan.draws.GetValueOrDefault(way.id) is not { } draw || !plan.odds.ContainsKey(draw.odds) || draw.last != null
                && !plan.odds.ContainsKey(draw.last))
                Fault($"\"id\": {way.id},", $"'draws' has no odds for {way.id}");

        foreach (var theme in plan.themes)
            foreach (int girl in theme.girls)
                if (!plan.cards["ssr"].Contains(girl)) Fault($"\"id\": {theme.id},", $"{girl} can't be met at '{theme.title}'");
        // The reverse of the loop above.
        foreach (int girl in plan.cards["ssr"].Except(plan.themes.SelectMany(theme => theme.girls))) Fault($"{girl}", $"no theme is about {girl}");

        void Fault(string line, string what) => faults.Add(Scouting, LineOf(Scouting, line), what);
    }
}
