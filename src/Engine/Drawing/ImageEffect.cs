namespace Engine;

/// <summary>Changes the picture right after one camera has drawn. What later cameras draw is not changed.</summary>
/// <param name="formula">
/// The new colour of a pixel in GLSL, from its `colour`, its place `at` in the `picture` (0 to 1) and the `values`:
/// "mix(colour, colour.ggga, values.x)".
/// </param>
public sealed class ImageEffect(string formula)
{
    public string Formula => formula;

    public Vector4 Values;
}
