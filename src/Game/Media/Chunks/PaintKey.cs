namespace Trovano;

/// <summary>What a mesh is painted with. Parts that share it can become one mesh.</summary>
readonly record struct PaintKey(Skin Skin, Matter Matter)
{
    public static PaintKey Of(MeshRenderer renderer) => new(renderer.Skin ?? Skin.Plain, renderer.Matter);
}
