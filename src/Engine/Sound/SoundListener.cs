namespace Engine;

/// <summary>Marks the object from which the player hears the world.</summary>
public sealed class SoundListener : Component
{
    public override void OnEnable() => Sounds.Listener = this;

    public override void OnDisable()
    {
        if (Sounds.Listener == this) Sounds.Listener = null;
    }
}
