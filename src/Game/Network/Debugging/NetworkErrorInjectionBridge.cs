namespace Quorvin.Manager;

/// Lets requests fail without a server, to see what the player would see. Only a debugging tool switches it on.
public static class NetworkErrorInjectionBridge
{
    public sealed class InjectionParameter
    {
        public bool injectionEnabled;
        public int injectedStatusCode;
        public ErrorResponse.Error injectedError = new();

        /// From 0 to 100: a draw above this fails the request, so that a negative number fails them all.
        public int injectedProbability;

        public string InjectedResponse => GameJson.Write(new ErrorResponse { error = injectedError });
    }

    static readonly PerWorld<InjectionParameter?> Parameter = new(() => new());

    public static bool InjectionEnabled =>
        Parameter.Value is { injectionEnabled: true } parameter && World.Current.Random.Next(100) > parameter.injectedProbability;

    public static InjectionParameter? GetErrorInjection() => Parameter.Value;
    public static void SetErrorInjection(InjectionParameter parameter) => Parameter.Value = parameter;
    public static void ClearErrorInjection() => Parameter.Value = null;
}
