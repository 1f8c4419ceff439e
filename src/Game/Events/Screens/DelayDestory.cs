namespace Trovano;

/// <summary>Destroys its object after a while. If the object is shown again before that, the time begins anew.</summary>
public sealed class DelayDestory : Component
{
    public float delayTime = 2;

    Routine? going;

    public override void OnEnable()
    {
        going?.Stop();
        going = Run(Go());
    }

    Steps Go()
    {
        yield return Seconds(delayTime);
        if (Object.On) Object.Destroy();
    }
}
