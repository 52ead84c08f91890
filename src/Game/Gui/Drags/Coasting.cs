namespace Quorvin.GUI;

/// A speed that slows down by itself.
sealed class Coasting(float frictionForce, float speedThreshold)
{
    public float Speed { get; set; }

    public void Decelerate()
    {
        Speed -= frictionForce * MathF.Sign(Speed);
        if (MathF.Abs(Speed) < speedThreshold) Speed = 0;
    }
}
