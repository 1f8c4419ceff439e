namespace Engine.Desktop;

/// <summary>The unit of each texture, which is the same for all shaders.</summary>
static class TextureUnits
{
    public const uint Picture = 0, Table = 1, ShadowMap = 2, Bloom = 3, Letters = 4, Icons = 5, SkyPicture = 6;

    public static readonly string[] Names = ["picture", "table", "shadowMap", "bloom", "letters", "icons", "skyPicture"];
}
