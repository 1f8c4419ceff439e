namespace Trovano;

/// <summary>Water or wind that pushes everybody aside. It goes to the right in the drawing of its piece.</summary>
public sealed class Current : EffectObstacleBase
{
    /// <summary>Metres a second: less than a steed steers, and enough to be felt.</summary>
    const float Push = 5;

    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos)
    {
        if (animal is not null && eventType == EVENT_TYPE.STAY) animal.Position += new Vector3(MathF.Sign(Object.LossyScale.X) * Push * Time.Step, 0, 0);
    }
}
