namespace Trovano;

/// <summary>Lets a whole object glow in a colour, and returns it to its old look afterwards.</summary>
public sealed class EmissionColor : Component
{
    public List<MeshRenderer> renderers = [];
    public bool updatingColors, emissionReset = true;
    public Colour mainColor = Colour.White, mainColorDefault = Colour.White, emissionColor = Colour.Black;

    public override void OnCreate() => Object.GetAll(renderers, hidden: true);

    public override void OnUpdate()
    {
        if (updatingColors) Paint(mainColor, emissionColor);
        else if (!emissionReset) Paint(mainColorDefault, Colour.Black);
        emissionReset = !updatingColors;
    }

    void Paint(Colour colour, Colour glow)
    {
        foreach (var renderer in renderers)
            if (renderer.Alive) (renderer.Tint, renderer.Glow) = (colour, glow);
    }
}
