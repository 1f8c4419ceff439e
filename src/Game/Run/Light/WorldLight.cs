namespace Trovano;

/// <summary>The light of one place: its sun, its sky and its haze.</summary>
public sealed class WorldLight : Component
{
    /// <summary>A fog colour that stands for the usual fog of the place.</summary>
    public static readonly Colour Usual = new(1, 0, 1, 1);

    public Lighting? skybox;
    public Colour fogColour = Usual;

    public void TurnOn()
    {
        var controller = WorldLightController.Instance;
        var sky = skybox ?? controller.defaultSkybox;
        if (fogColour != Usual) sky = sky with { Fog = fogColour };
        else if (skybox is null) sky = sky with { Fog = controller.defaultFogColour };
        Environment.Current = sky;
    }
}
