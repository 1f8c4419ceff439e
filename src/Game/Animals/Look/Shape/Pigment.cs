namespace Trovano;

/// <summary>What a part of a body is painted with. Meshes name these, skins say their colours.</summary>
public enum Pigment : byte
{
    Main, Belly, Dark, Accent, Hoof, Horn, Muzzle, Eye, Glint, Blush, Mark, Back, Tip, White, Extra, Extra2,
}
