namespace Engine;

/// <summary>Sounds of the world are heard from the object that carries this.</summary>
public sealed class SoundListener : Component
{
    public override void OnEnable() => Sounds.Listener = this;

    public override void OnDisable()
    {
        if (Sounds.Listener == this) Sounds.Listener = null;
    }
}
