namespace Trovano;

public partial class Animal
{
    /// <summary>Where the animal's AI last wanted to go, and how many frames ago that was.</summary>
    public Vector3 currentTargetVelocityFromAI;
    public int framesSinceLastAI = 100;

    /// <summary>Seconds until the AI chooses a new direction to wander in.</summary>
    public float newRandomComponentTimer;

    public virtual Vector3 GetInitialHurlstormVector() => new(0, 20, 0);

    protected virtual void HurlstormBehaviour()
    {
        const int oftenEnough = 4, oftenEnoughFarBehind = 11;
        const float farBehind = 20;
        if (state == AnimalState.idle || hurlstormAI is null) return;
        bool isNear = Position.Z > Player.Instance.Position.Z - farBehind;
        if (framesSinceLastAI >= (isNear ? oftenEnough : oftenEnoughFarBehind))
        {
            currentTargetVelocityFromAI = hurlstormAI.CalculateTargetVector();
            framesSinceLastAI = 0;
        }
        var wish = currentTargetVelocityFromAI;
        speed = wish.Length() * hurlstormingSpeedModifier * randomSpeedModifier;
        currentAngle = Angles.Toward(currentAngle, HeadingOf(wish), Time.Step * speed * 2 * (wish.Z + 1));
        SetYaw(currentAngle);
        framesSinceLastAI++;
    }

    /// <summary>The heading for what the AI wants, in degrees. Its vector is seen from above: x to the side, y ahead.</summary>
    protected static float HeadingOf(Vector3 wish) => MathF.Atan2(wish.X, wish.Y) * Angles.ToDegrees;
}
