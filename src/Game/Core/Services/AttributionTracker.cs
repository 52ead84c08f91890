/*
 * Turns launches, payments and tutorial steps into lines of the service log. Each SendEvent
 * overload chooses an event name and its parameters, and TrackEvent formats them. Start only logs
 * whether a token is configured; sending doesn't check for it.
 */
using System.Globalization;
using Quorvin.Tutorial;

namespace Quorvin;

/// Reports launches, purchases and tutorial steps to the attribution service.
public static class AttributionTracker
{
    public enum NoIncidentalParameterEvent { Launch }

    public enum PaymentEvent { Payment }

    const string Name = "Attribution", Environment = "Production";

    public static void Start()
    {
        if (BuildSettings.Get("AttributionToken") == "") Log.Error($"There is no token for {Environment}");
        else ServiceLog.Write(Name, $"started for {Environment}");
    }

    public static void SendEvent(NoIncidentalParameterEvent launch) => TrackEvent($"{launch}");

    public static void SendEvent(PaymentEvent payment, string productId, int quantity, string currencyISO4217, double price) =>
        TrackEvent($"{payment}",
            ("Payment.ProductId", productId), ("Payment.Quantity", quantity), ("Payment.Currency", currencyISO4217), ("Payment.Price", price));

    public static void SendEvent(TutorialProgress step)
    {
        // A number that isn't a member of the enum, as a cast can produce, is logged as an error
        // instead of an event.
        if (Enum.IsDefined(step)) TrackEvent("Tutorial", ("TutorialProgress", step));
        else Log.Error($"There is no token for the tutorial's step {step}");
    }

    static void TrackEvent(string name, params (string Key, object Value)[] parameters)
    {
        // The invariant culture writes a price of 1.5 as "1.5" even where the system's language
        // would write "1,5".
        var values = parameters.Select(p => string.Create(CultureInfo.InvariantCulture, $", {p.Key}: {p.Value}"));
        ServiceLog.Write(Name, $"event {name}{string.Concat(values)}");
    }
}
