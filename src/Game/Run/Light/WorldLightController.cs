namespace Trovano;

/// <summary>Switches the light and the sky from place to place.</summary>
public sealed class WorldLightController : Singleton<WorldLightController>
{
    public GameObject? zooMainLight;
}
