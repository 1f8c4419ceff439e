namespace Engine.Desktop;

/// <summary>Applies a camera's image effect to what has been drawn.</summary>
sealed unsafe class EffectPainter(WholePicture whole)
{
    /// <summary>The compiled effects by their formulas. Null if the driver refused a formula.</summary>
    readonly Dictionary<string, (ShaderProgram Program, int Values)?> known = [];

    // A copy of the picture, because one cannot be read while it is being drawn into.
    RenderTarget? before;

    public void Draw(ImageEffect effect, RenderTarget target)
    {
        if (!known.TryGetValue(effect.Formula, out var shader)) known[effect.Formula] = shader = Compile(effect.Formula);
        if (shader is not var (program, values)) return;
        if (before?.Width != target.Width || before.Height != target.Height)
        {
            before?.Dispose();
            before = new(target.Width, target.Height, samples: 1, hasDepth: false);
        }
        target.CopyTo(before);
        program.Use();
        Gl.Uniform4f(values, effect.Values.X, effect.Values.Y, effect.Values.Z, effect.Values.W);
        whole.Draw(program, before.Texture, target);
    }

    static (ShaderProgram, int)? Compile(string formula)
    {
        try
        {
            var program = new ShaderProgram("whole.vert", "effect.frag", $"#define FORMULA {formula.ReplaceLineEndings(" ")}");
            return (program, program.Place("values"));
        }
        catch (InvalidOperationException error)
        {
            Log.Error($"The image effect \"{formula}\" is left out", error);
            return null;
        }
    }
}
