/*
 * Takes the stage's plain picture through four blurring passes, across and up by turns, and then
 * draws it together with the glow into the target. The passes alternate between two glow textures,
 * because one cannot be read while it is drawn into.
 */
namespace Engine.Desktop;

/// <summary>Lets bright things glow beyond their edges.</summary>
sealed unsafe class Bloom
{
    const float DarkestThatGlows = 0.8f;

    readonly ShaderProgram blur = new("whole.vert", "blur.frag"), add = new("whole.vert", "bloom.frag");
    readonly int pace;
    readonly WholePicture whole;

    public Bloom(WholePicture whole)
    {
        this.whole = whole;
        pace = blur.Place("pace");
    }

    public void Draw(Stage stage, RenderTarget target)
    {
        var (a, b) = (stage.GlowA, stage.GlowB);
        Blur(stage.Plain, a, across: 0.5f, up: 0, DarkestThatGlows);
        Blur(a, b, across: 0, up: 1.6f);
        Blur(b, a, across: 1.6f, up: 0);
        Blur(a, b, across: 0, up: 3);

        GlTexture.Bind(TextureUnits.Bloom, b.Texture);
        whole.Draw(add, stage.Plain.Texture, target);
    }

    // The distances are pixels of the small picture.
    void Blur(RenderTarget from, RenderTarget to, float across, float up, float darkest = -1)
    {
        blur.Use();
        // Pixels become shares of the picture: 1.6 across a width of 400 gives 0.004.
        Gl.Uniform4f(pace, across / to.Width, up / to.Height, darkest, 0);
        whole.Draw(blur, from.Texture, to);
    }
}
